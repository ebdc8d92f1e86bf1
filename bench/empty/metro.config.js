module.exports = require('../pageConfig')(__dirname);
