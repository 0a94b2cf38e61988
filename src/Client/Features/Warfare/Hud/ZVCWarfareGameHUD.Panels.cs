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
        // TODO(ZVCWarfareGameHUD): who it is
        m_NUF_WARFARE_SELECTED.Show();
        m_NUF_WARFARE_SELECTED_REPAIR.Object.SetActive(bRepair);
        m_NUF_WARFARE_SELECTED_SUPPLY.Object.SetActive(bResupply);
    }

    public void CloseSelectedSquadUI()
    {
        m_NUF_WARFARE_SELECTED.Hide();
    }

    public void SetActiveAuto(bool bVisible, bool bUsable)
    {
        // TODO(ZVCWarfareGameHUD): a visible one that cannot be used
        m_NUF_WARFARE_AUTO.Object.SetActive(bVisible);
    }

    public void SetActiveAutoOnOff(bool bAuto, bool bAutoSupply)
    {
        // TODO(ZVCWarfareGameHUD): on or off
        m_NUF_WARFARE_AUTO_SUPPLY.Object.SetActive(bAuto);
    }

    public void SetActiveRepeatOperationOnOff(bool bOn)
    {
        // TODO(ZVCWarfareGameHUD)
    }

    public void SetRecoveryCount(int count)
    {
        // TODO(ZVCWarfareGameHUD): how many
        m_NUF_WARFARE_SUB_MENU_OPERATION_RECOVERY_btn.Object.SetActive(count > 0);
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

    public void SendAutoReq(bool bAuto) => SendAuto(bAuto, ZVCWarfareGame.IsAutoWarfareSupply());

    public void SendAutoSupplyReq(bool bSupply) => SendAuto(bAuto: true, bSupply);

    void SendAuto(bool bAuto, bool bSupply)
    {
        if (
            ZVCContentManager.IsContentsUnlocked(ContentsType.WARFARE_AUTO_MOVE)
            && !ZVCGameEventManager.IsWaiting()
            && !ZVMPopUpBox.IsOpenedWaitBox()
        )
        {
            m_ZVCWarfareGame?.SetPause(true);
            m_ZVCWarfareGame?.WaitAutoPacket = true;
            ZVCPacketSender.Send_ZVMPacket_WARFARE_GAME_AUTO_REQ(bAuto, bSupply);
        }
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
