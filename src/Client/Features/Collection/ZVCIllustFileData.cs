namespace Veltrane.Client;

public readonly record struct ZVCIllustFileData(string m_BGThumbnailFileName, string m_BGFileName, string m_GameObjectBGAniName);
