import { useState } from 'react';
import { View } from 'react-native';
import { AppButton } from '@/Components/buttons/AppButton';
import { FilesInput } from '@/Components/files/FilesInput';
import { FileView } from '@/Components/files/FileView';
import { PhotoItem, type PhotoItemProps } from '@/Components/files/PhotoItem';
import { VideoPreview } from '@/Components/files/VideoPreviewScreen';
import { AppText } from '@/Components/text/AppText';
import type { AttachedFile } from '@/helpers/fileKinds';
import { writeFile } from '@/helpers/writeFile';
import { layout } from './layout';
import { sample } from './sample';

async function writeSample() {
  const base64 = btoa(await (await fetch(sample('document.pdf'))).text());
  await writeFile({ fileName: '512', format: 'pdf', base64, print: true, share: true, open: true });
}

export function FilesSection() {
  const [paths, setPaths] = useState<string[]>([]);
  const [files, setFiles] = useState<AttachedFile[]>([]);
  const [isPublic, setIsPublic] = useState(false);
  return (
    <>
      <FilesInput
        type="all"
        needVideoRecord
        max={3}
        filePaths={paths}
        setFilePaths={setPaths}
        attachedFiles={files}
        setAttachedFiles={setFiles}
      />
      <AppText>{files.map(({ mimeType }) => mimeType).join(', ')}</AppText>
      <Slot label="Фасад" questionMassage="Снимите вход с вывеской" isPublic={isPublic} onChangePublic={setIsPublic} />
      <View style={layout.row}>
        <Slot label="Обход" type="video" needVideoRecord onlyVideo />
        <Slot label="Договор" type="document" />
        <PhotoItem label="Принято" photoUri={sample('photo.png')} readonly />
      </View>
      <View style={layout.row}>
        <FileView url={sample('photo.png')} needPhotoType />
        <FileView url={sample('document.pdf')} />
        <FileView url={sample('video.mp4')} />
        <FileView url={sample('video.mp4')} showPlayer />
      </View>
      <View style={{ height: 360 }}>
        <VideoPreview videoSource={sample('video.mp4')} showButtons />
      </View>
      <AppButton title="Создать документ" type="primary" onPress={writeSample} />
    </>
  );
}

function Slot(props: PhotoItemProps) {
  const [uri, setUri] = useState('');
  return <PhotoItem {...props} photoUri={uri} onTakePhoto={setUri} />;
}
