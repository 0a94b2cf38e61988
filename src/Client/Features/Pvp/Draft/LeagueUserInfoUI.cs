using static Veltrane.Client.ZVCResourceUtility;
using static Veltrane.Model.DRAFT_PVP_ROOM_STATE;

namespace Veltrane.Client;

/// <summary>One side of a draft: who it is, whom it has banned, and whom and what it has so far.</summary>
public sealed class LeagueUserInfoUI : Component
{
    const int NoPlace = -1;

    public DraftPlayer m_Player = null!;

    /// <summary>The faces of the banned.</summary>
    public List<Image> GlobalBanList = [];
    public List<ZVCDeckViewUnitSlot> Unit = [];

    /// <summary>Over the places that are still empty.</summary>
    public List<Label> m_lstNumber = [];
    public Image DeckViewShip = null!;
    public Label? m_lbShip;
    public ZVCUIOperatorDeckSlot OperatorSlot = null!;
    public SceneObject? OperatorEmpty;

    /// <summary>What the operator can do, where there is time to read it.</summary>
    public SceneObject? OperatorSkillInfo;
    public ZVCUIOperatorSkill? OperatorMainSkill;
    public ZVCUIOperatorSkill? OperatorSubSkill;
    public ZVCUIOperatorTacticalSkillCombo? OperatorSkillCombo;
    public SceneObject? PickEffectShip;
    public SceneObject? PickEffectOperator;

    /// <param name="onClickPickedUnit">Gets the place; null where nothing can be chosen.</param>
    public void Init(Action<int>? onClickPickedUnit)
    {
        foreach (var (place, slot) in Unit.Index())
        {
            slot.Init(0);
            slot.SetData(null, bEnableButton: false);
            slot.SetLeader(false, false);
            if (onClickPickedUnit is not null)
            {
                ZVCUtil.SetBindFunction(slot.m_ZVCUIComButton, () => onClickPickedUnit(place));
            }
        }

        OperatorSlot.Init();
        GlobalBanList.ForEach(static face => face.Object.Parent?.Hide());
        ShowPickEffect(false, false);
        ShowShip(null);
        ShowOperator(null);
    }

    /// <param name="includePickBan">Shows the one that was taken away in its place; otherwise the rest close up.</param>
    /// <param name="forceEnableButton">The own leader is being chosen.</param>
    /// <param name="selectedBanIndex">Of the other side's picks, whom the player is about to take away.</param>
    public void SetData(
        DraftPvpRoomData.DraftTeamData team,
        bool isLeftTeam,
        bool includePickBan,
        bool forceEnableButton,
        int selectedBanIndex,
        int selectedLeaderIndex,
        bool isPrivatePvp
    )
    {
        m_Player.SetData(team.userProfileData, !isLeftTeam, isPrivatePvp);
        ShowBans(team.globalBanUnitIdList);
        var state = ZVCLeaguePVPMgr.DraftRoomData?.roomState ?? DRAFT_COMPLETE;
        var isSecret = !isLeftTeam && state == PICK_ETC && !ZVCLeaguePVPMgr.IsObserver();
        var shown = 0;
        for (var pick = 0; pick < team.pickUnitList.Count && shown < Unit.Count; pick++)
        {
            var isBanished = pick == team.banishedUnitIndex;
            if (isBanished && !includePickBan)
            {
                continue;
            }

            var canChoose =
                !ZVCLeaguePVPMgr.IsObserver()
                && includePickBan
                && !isBanished
                && (
                    isLeftTeam
                        ? forceEnableButton && pick != selectedLeaderIndex
                        : state == BAN_OPPONENT && team.banishedUnitIndex == NoPlace && pick != selectedBanIndex
                );
            var slot = Unit[shown++];
            slot.SetData(team.pickUnitList[pick].ToUnit(), canChoose);
            slot.SetLeaguePickEnable(canChoose);
            slot.SetLeagueBan(isBanished);
            slot.SetSelectable(pick == selectedBanIndex || pick == selectedLeaderIndex);
            // The room comes whole after every change, and only the choice itself is an event.
            slot.SetLeader(pick == team.leaderIndex && !isSecret, bEffect: !slot.m_bLeader);
        }

        ShowNextPicks(team, shown);
        if (isSecret)
        {
            ShowOperator(null);
            return;
        }

        ShowShip(team.mainShip.ToUnit());
        ShowOperator(team.operatorUnit);
    }

    public void ShowPickEffect(bool showShipEffect, bool showOperatorEffect)
    {
        PickEffectShip?.SetActive(showShipEffect);
        PickEffectOperator?.SetActive(showOperatorEffect && !ZVCOperatorUtil.IsHide());
    }

    void ShowBans(List<int> unitIds)
    {
        foreach (var (place, face) in GlobalBanList.Index())
        {
            var templet = ZVMUnitTempletBase.Find(unitIds.ElementAtOrDefault(place));
            face.Object.Parent?.SetActive(templet is not null);
            if (templet is not null)
            {
                face.Sprite = GetorLoadUnitSprite(eUnitResourceType.INVEN_ICON, templet);
            }
        }
    }

    /// <summary>The places of the running turn wait; in the first of them stands whom the side is thinking of.</summary>
    void ShowNextPicks(DraftPvpRoomData.DraftTeamData team, int first)
    {
        var places = ZVCLeaguePVPMgr.GetPickEnabledSlot(team.teamType);
        var next = ZVCLeaguePVPMgr.GetCurrentSelectedSlot(team.teamType);
        for (var place = first; place < Unit.Count; place++)
        {
            var considered = place == next ? ZVCLeaguePVPMgr.DraftRoomData?.selectedUnit.ToUnit() : null;
            var isWaiting = places.Contains(place);
            if (considered is not null)
            {
                Log.Debug($"[League] SelectedUnit [{place}]");
            }

            Unit[place].SetData(considered, bEnableButton: isWaiting && considered is null);
            Unit[place].SetLeaguePickEnable(isWaiting);
            Unit[place].SetLeagueBan(false);
            Unit[place].SetLeader(false, false);
        }

        foreach (var (place, number) in m_lstNumber.Index())
        {
            number.Object.SetActive(Unit[place].IsEmpty());
            number.Color = places.Contains(place) ? Palette.Text : Palette.Muted;
        }
    }

    void ShowShip(ZVMUnitData? ship)
    {
        ZVCUtil.SetImageSprite(DeckViewShip, ship is null ? null : GetorLoadUnitSprite(eUnitResourceType.FACE_CARD, ship), true);
        m_lbShip?.Text = ship is null
            ? ZVCStringTable.GetString("SI_DRAFT_SHIP")
            : ZVMUnitTempletBase.Find(ship.m_UnitID)?.GetUnitName() ?? "";
        m_lbShip?.Color = ship is null ? Palette.Muted : Palette.Text;
    }

    void ShowOperator(ZVMOperator? helper)
    {
        OperatorSlot.Object.SetActive(helper is not null && !ZVCOperatorUtil.IsHide());
        OperatorEmpty?.SetActive(helper is null && !ZVCOperatorUtil.IsHide());
        OperatorSkillInfo?.SetActive(helper is not null && !ZVCOperatorUtil.IsHide());
        if (helper is not null)
        {
            OperatorSlot.SetData(ZVMUnitManager.GetUnitTempletBase(helper.id), helper.level);
            OperatorMainSkill?.SetData(helper.mainSkill);
            OperatorSubSkill?.SetData(helper.subSkill);
            OperatorSkillCombo?.SetData(helper);
        }
    }
}
