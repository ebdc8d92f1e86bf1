import { requests } from '@/api/requests';

let stylesheet = '';

/** Called once at start. After a failure answers are shown without the styles of the editor that they were written in. */
export async function loadAnswerStyles(): Promise<void> {
  stylesheet = await requests.getFaqCss().catch(() => '');
}

/** The page around an HTML text from the operator's editor: the answer to a question, or a hint. */
export const answerPage = (html: string) => `<html lang="en">
<head>
<meta charset="UTF-8">
<meta name="viewport" content="width=device-width, minimum-scale=1, initial-scale=1, user-scalable=no">
</head>
<body>
<style>${stylesheet}</style>
<style>body { margin: 0 8px 8px !important; padding: 0 !important; }</style>
<div class="quill"><div class="ql-container ql-snow"><div class="ql-editor">${html}</div></div></div>
</body>
</html>`;
