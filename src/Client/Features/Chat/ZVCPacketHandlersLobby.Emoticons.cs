namespace Veltrane.Client;

public static partial class ZVCPacketHandlersLobby
{
    public static void OnRecv(ZVMPacket_EMOTICON_DATA_ACK sPacket)
    {
        var hasCome = Check(sPacket.errorCode);
        if (hasCome)
        {
            ZVCEmoticonManager.SetData(sPacket.presetData, sPacket.collections);
        }

        ZVCPopupEmoticonSetting.EndWait(hasCome);
    }

    public static void OnRecv(ZVMPacket_EMOTICON_ANI_CHANGE_ACK sPacket)
    {
        if (Check(sPacket.errorCode))
        {
            ZVCEmoticonManager.ChangeSlot(ZVCEmoticonManager.m_lstAniPreset, sPacket.presetIndex, sPacket.emoticonId);
            ZVCPopupEmoticonSetting.OpenedInstance?.OnRecv(sPacket);
        }
    }

    public static void OnRecv(ZVMPacket_EMOTICON_TEXT_CHANGE_ACK sPacket)
    {
        if (Check(sPacket.errorCode))
        {
            ZVCEmoticonManager.ChangeSlot(ZVCEmoticonManager.m_lstTextPreset, sPacket.presetIndex, sPacket.emoticonId);
            ZVCPopupEmoticonSetting.OpenedInstance?.OnRecv(sPacket);
        }
    }
}
