using System.Numerics;

namespace Veltrane.Client;

public sealed partial class ZVCWarfareGameHUD
{
    /// <summary>Medals, and what wins and loses.</summary>
    public void UpdateMedalInfo()
    {
        // TODO(ZVCWarfareGameHUD)
    }

    public void OpenSelectedSquadUI(ZVMDeckIndex deckIndex, bool bRepair, bool bResupply)
    {
        // TODO(ZVCWarfareGameHUD)
    }

    public void CloseSelectedSquadUI()
    {
        // TODO(ZVCWarfareGameHUD)
    }

    public void SetActiveAuto(bool bVisible, bool bUsable)
    {
        // TODO(ZVCWarfareGameHUD)
    }

    public void SetActiveAutoOnOff(bool bAuto, bool bAutoSupply)
    {
        // TODO(ZVCWarfareGameHUD)
    }

    public void SetActiveRepeatOperationOnOff(bool bOn)
    {
        // TODO(ZVCWarfareGameHUD)
    }

    public void SetRecoveryCount(int count)
    {
        // TODO(ZVCWarfareGameHUD): 0 hides the button
    }

    public void SetContainerCount(int count)
    {
        // TODO(ZVCWarfareGameHUD)
    }

    /// <summary>While the tiles are being offered.</summary>
    public void SetRecoveryFx(bool bOn)
    {
        // TODO(ZVCWarfareGameHUD)
    }

    public void SendAutoReq(bool bAuto)
    {
        // TODO(ZVCWarfareGameHUD): what may keep it from being sent
        m_ZVCWarfareGame?.SetPause(true);
        m_ZVCWarfareGame?.WaitAutoPacket = true;
        ZVCPacketSender.Send_ZVMPacket_WARFARE_GAME_AUTO_REQ(bAuto);
    }

    /// <summary>It flies from the map to its counter.</summary>
    public void PlayGetContainer(Vector3 from, int count)
    {
        // TODO(ZVCWarfareGameHUD)
    }

    public void SetWaitBox(bool bShow)
    {
        // TODO(ZVCWarfareGameHUD)
    }
}
