namespace Veltrane.Client;

/// <summary>The way out of a draft, which costs whoever plays the match.</summary>
static class DraftLeave
{
    /// <summary>Only the league counts it as a defeat.</summary>
    public static void Offer(ZVCUIComStateButton button, Label text)
    {
        button.Object.SetActive(ZVCLeaguePVPMgr.CanLeaveRoom());
        text.Text = ZVCStringTable.GetString(ZVCLeaguePVPMgr.IsPrivate() ? "SI_FRIENDLY_LEAVE" : "SI_DRAFT_GIVE_UP");
    }

    public static void Ask()
    {
        if (!ZVCLeaguePVPMgr.CanLeaveRoom())
        {
            return;
        }

        if (!ZVCLeaguePVPMgr.IsPrivate())
        {
            Prompts.AskForGood("SI_DP_GAUNTLET_LEAGUE_GIVEUP_POPUP", ZVCLeaguePVPMgr.Send_ZVMPacket_LEAGUE_PVP_GIVEUP_REQ);
        }
        else if (ZVCLeaguePVPMgr.IsObserver())
        {
            Prompts.Ask("SI_FRIENDLY_STOP_WATCHING", ZVCPrivatePVPRoomMgr.Send_ZVMPacket_PRIVATE_PVP_EXIT_REQ);
        }
        else
        {
            ZVCPopupOKCancel.OpenOKCancelBox(
                ZVCStringTable.GetString("SI_PF_GAUNTLET_FRIENDLY_BATTLE_CANCEL"),
                ZVCStringTable.GetString("SI_PF_GAUNTLET_FRIENDLY_BATTLE_CANCEL_CHECK"),
                ZVCLeaguePVPMgr.Send_ZVMPacket_PRIVATE_PVP_EXIT_REQ
            );
        }
    }
}
