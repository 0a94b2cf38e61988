namespace Veltrane.Client;

// Those who live in the room, their parties, and the cards that one leaves with a host.
public sealed partial class ZVCUIOffice
{
    /// <summary>Where the player has left a card, and until when one is enough.</summary>
    static readonly Dictionary<long, DateTime> cardsLeft = [];

    /// <summary>How many cards the player can still leave today.</summary>
    public static int GetPostSendCount() => User?.OfficeData.SendCountLeft ?? 0;

    [DropsPlayer]
    public static void ForgetCards() => cardsLeft.Clear();

    /// <summary>The player has left a card at the host's.</summary>
    public void OnCardLeft()
    {
        if (User?.OfficeData.PostState is { } post)
        {
            cardsLeft[CurrentVisitUID] = post.nextResetDate;
        }

        UpdatePostState();
    }

    public void UpdatePostState()
    {
        var isLeft = cardsLeft.TryGetValue(CurrentVisitUID, out var until) && until == User?.OfficeData.PostState?.nextResetDate;
        m_csbtnSendBizCard.SetLock(isLeft || GetPostSendCount() == 0);
        m_lbSendBizCardCount.Text = $"{GetPostSendCount()}/{ZVMOfficeConst.NAMECARD_SEND_DAILY_LIMIT}";
        CheckCommunityReddot();
    }

    public void OnRoomUnitUpdated()
    {
        if (!IsVisiting && m_currentRoom is { } room && User?.OfficeData.GetOfficeRoom(RoomID) is { } record)
        {
            room.m_lstUnitUID = [.. record.unitUids];
            m_OfficeBuilding.UpdateSDCharacters(room.m_lstUnitUID, m_lstVisitor);
            m_csbtnParty.SetLock(room.m_lstUnitUID.Count == 0);
        }
    }

    public void OnUnitTakeHeart(ZVMUnitData unitData)
    {
        if (m_currentRoom?.m_lstUnitUID.Contains(unitData.m_UnitUID) == true)
        {
            m_OfficeBuilding.OnUnitTakeHeart(unitData);
        }
    }

    public void OnRoomRenamed() => m_uiOfficeUpsideMenu.UpdateRoomInfo(m_currentRoomTemplet);

    /// <summary>Whoever was there cheers.</summary>
    public void OnPartyFinished(ZVCOfficePartyTemplet? partyTemplet) => m_OfficeBuilding.OnPartyFinished(partyTemplet);

    void UpdateEnvScore()
    {
        var record = IsVisiting ? User?.OfficeData.GetFriendRoom(CurrentVisitUID, RoomID) : User?.OfficeData.GetOfficeRoom(RoomID);
        m_comEnvScore.UpdateEnvScore(record);
        m_comEditEnvScore.UpdateEnvScore(record);
    }

    void CheckCommunityReddot() => m_objCommunityReddot.SetActive(ZVCAlarmManager.CheckOfficeCommunityNotify(User));

    void OnBtnDiployUnit()
    {
        if (!IsVisiting)
        {
            // The panel would cut the bar's middle, and says which room it is itself.
            m_uiOfficeUpsideMenu.m_objRoomMove.Hide();
            ZVCUIPopupOfficeMemberEdit.Instance?.Open(RoomID, m_uiOfficeUpsideMenu.m_objRoomMove.Show);
        }
    }

    void OnBtnToMyOffice()
    {
        Close();
        ZVCUIOfficeMapFront.LoadedInstance?.SetMyOfficeData(null);
    }

    void OnBtnSendBizCard()
    {
        if (GetPostSendCount() > 0)
        {
            ZVCPacketSender.Send_ZVMPacket_OFFICE_POST_SEND_REQ(CurrentVisitUID);
        }
        else
        {
            Prompts.Tell("NEC_FAIL_OFFICE_POST_DAILY_LIMIT_FULL");
        }
    }

    void OnBtnCommunity()
    {
        if (!IsVisiting)
        {
            ZVCUIPopupOfficeInteract.Instance?.Open();
        }
    }

    void OnBtnParty()
    {
        if (!ZVMOpenTagManager.IsOpened(PartyTag))
        {
            return;
        }

        if (m_currentRoom is { m_lstUnitUID.Count: > 0 })
        {
            ZVCUIPopupOfficePartyConfirm.Instance?.Open(RoomID, OnPartyConfirm);
        }
        else
        {
            Prompts.Say(ZVM_ERROR_CODE.NEC_FAIL_OFFICE_PARTY_NO_UNIT_EXIST);
        }
    }

    void OnPartyConfirm(int roomID)
    {
        if (ZVMCommonConst.Office.PartyUseItem is not { m_ItemMiscID: var item } || Holdings.Count(item) >= 1)
        {
            ZVCPacketSender.Send_ZVMPacket_OFFICE_PARTY_REQ(roomID);
        }
        else
        {
            ZVCShopManager.OpenItemLackPopup(item, 1);
        }
    }
}
