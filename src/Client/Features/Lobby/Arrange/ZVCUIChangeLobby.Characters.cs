namespace Veltrane.Client;

// Who stands in which of the six places.
public sealed partial class ZVCUIChangeLobby
{
    public ZVCUIComDraggableList m_comDraggableList = null!;
    public List<ZVCUIComToggle> m_lstTglUnit = [];
    public List<ZVCUICharacterView> m_lstCvUnit = [];
    public ZVCUIComToggle m_tglUnitBG = null!;
    public ZVCUIComStateButton m_btnChangeUnit = null!;
    public ZVCUIComStateButton m_btnEmotion = null!;
    public ZVCUIComStateButton m_btnResetPosition = null!;
    public ZVCUIComStateButton m_BtnSkinOption = null!;
    public ZVCUIChangeLobbyFace m_LobbyFace = null!;

    int m_currentUnitIndex;
    int m_skinOptionCount;

    List<ZVMBackgroundUnitInfo> Entries => m_currentBackgroundInfo.unitInfoList;
    ZVMBackgroundUnitInfo Entry => Entries[m_currentUnitIndex];
    ZVCUICharacterView View => m_lstCvUnit[m_currentUnitIndex];

    static ZVM_UNIT_TYPE GetUnitType(long uid) =>
        Army?.GetShipFromUID(uid) is not null ? ZVM_UNIT_TYPE.NUT_SHIP
        : Army?.GetOperatorFromUId(uid) is not null ? ZVM_UNIT_TYPE.NUT_OPERATOR
        : ZVM_UNIT_TYPE.NUT_NORMAL;

    static string NameOf(long uid)
    {
        var id = Army?.GetUnitOrShipFromUID(uid)?.m_UnitID ?? Army?.GetOperatorFromUId(uid)?.id;
        return id is null ? "-" : ZVMUnitManager.GetUnitTempletBase(id.Value)?.GetUnitName() ?? "-";
    }

    /// <summary>Ships have none.</summary>
    bool HasExpressions => Entry is { unitUid: not 0, unitType: not ZVM_UNIT_TYPE.NUT_SHIP };

    void InitCharacters()
    {
        foreach (var (place, toggle) in m_lstTglUnit.Index())
        {
            toggle.OnValueChanged.Add(isOn =>
            {
                if (isOn)
                {
                    SelectUnit(place, flash: true);
                }
            });
        }

        m_lstCvUnit.ForEach(view => view.Init(OnDragUnit, OnTouchUnit));
        m_comDraggableList.dOnSlotSwapped = OnSwap;
        m_LobbyFace.Init(OnSelectFace);
        m_tglUnitBG.OnValueChanged.Add(OnTglUnitBG);
        ZVCUtil.SetBindFunction(m_btnChangeUnit, OnChangeUnit);
        ZVCUtil.SetBindFunction(m_btnEmotion, ToggleEmotionMenu);
        ZVCUtil.SetBindFunction(m_btnResetPosition, ResetPosition);
        ZVCUtil.SetBindFunction(m_BtnSkinOption, OnSkinOption);
    }

    void OnTglUnitBG(bool isOn) => Change(entry => entry.backImage = isOn);

    void ResetPosition() => Change(static entry => (entry.unitPosX, entry.unitPosY, entry.unitSize) = (0, 0, 1));

    void OnSkinOption() => Change(entry => entry.skinOption = (entry.skinOption + 1) % Math.Max(1, m_skinOptionCount));

    void Change(Action<ZVMBackgroundUnitInfo> change)
    {
        change(Entry);
        UpdateUnitIllust(m_currentUnitIndex);
    }

    void UpdateUnitIllust(int place)
    {
        Tweens.Complete(m_lstCvUnit[place]);
        m_lstCvUnit[place].SetCharacterIllust(Entries[place]);
    }

    void UpdateUnitList()
    {
        foreach (var (place, toggle) in m_lstTglUnit.Index())
        {
            toggle.SetTitleText(NameOf(Entries[place].unitUid));
        }
    }

    void SelectUnit(int place, bool flash)
    {
        m_currentUnitIndex = place;
        m_lstTglUnit[place].Select(true, bForce: true, bImmediate: true);
        m_tglUnitBG.Select(Entry.backImage, bForce: true);
        m_skinOptionCount = Entry.unitUid > 0 ? View.GetUnitIllust()?.GetSkinOptionCount() ?? 0 : 0;
        m_BtnSkinOption.Object.SetActive(m_skinOptionCount > 0);
        // With its words.
        m_tglUnitBG.Object.Parent!.SetActive(Entry.unitUid > 0 && View.GetUnitIllust()?.HasOwnBackdrop == true);
        m_btnEmotion.SetLock(!HasExpressions);
        if (m_LobbyFace.IsOpen)
        {
            OpenEmotionMenu();
        }

        if (flash)
        {
            Flash(View, Entry.unitSize);
        }
    }

    void OnTouchUnit(PointerEventData eventData, ZVCUICharacterView view)
    {
        if (view == View)
        {
            view.TouchIllust();
        }
        else if (view.HasCharacterIllust())
        {
            SelectUnit(m_lstCvUnit.IndexOf(view), flash: true);
        }
    }

    void OnChangeUnit()
    {
        var options = new ZVCUIUnitSelectList.UnitSelectListOptions(ZVM_UNIT_TYPE.NUT_NORMAL, false, ZVM_DECK_TYPE.NDT_NORMAL)
        {
            bDescending = true,
            lstSortOption = [ZVCUnitSortSystem.eSortOption.Rarity_High],
            setFilterOption = [],
            bPushBackUnselectable = false,
            bHideDeckedUnit = false,
            bShowHideDeckedUnitMenu = false,
            bShowRemoveSlot = true,
            bShowUnitShipChangeMenu = true,
            bCanSelectUnitInMission = true,
            m_bUseFavorite = true,
            strUpsideMenuName = ZVCUtilString.GET_STRING_LOBBY_BG_SELECT_CAPTAIN,
            strEmptyMessage = ZVCUtilString.GET_STRING_NO_EXIST_TARGET_TO_SELECT,
        };
        ref var sorting = ref options.m_SortOptions;
        sorting.bIgnoreCityState = sorting.bIgnoreWorldMapLeader = sorting.bIgnoreMissionState = true;
        sorting.bUseLobbyState = sorting.bUseDormInState = false;
        sorting.AdditionalUnitStateFunc = GiveLobbyState;
        ZVCUIUnitSelectList.Instance?.Open(options, ChangeUnit);
    }

    ZVCUnitSortSystem.eUnitState GiveLobbyState(ZVMUnitData unit) =>
        Entries.Exists(entry => entry.unitUid == unit.m_UnitUID)
            ? ZVCUnitSortSystem.eUnitState.LOBBY_UNIT
            : ZVCUnitSortSystem.eUnitState.NONE;

    void ChangeUnit(List<long> chosen)
    {
        if (chosen is not [var uid])
        {
            Log.Error("Fatal Error : UnitSelectList returned wrong list");
            return;
        }

        ZVCUIUnitSelectList.CheckInstanceAndClose();
        if (uid == Entry.unitUid)
        {
            return;
        }

        if (uid != 0 && Entries.FindIndex(entry => entry.unitUid == uid) is >= 0 and var former)
        {
            HandOver(Entry, Entries[former]);
            UpdateUnitIllust(former);
        }
        else if (Army?.GetUnitFromUID(uid) is { } unit)
        {
            ZVCUIVoiceManager.PlayVoice(VOICE_TYPE.VT_CAPTAIN, unit);
        }
        else if (Army?.GetOperatorFromUId(uid) is { } officer)
        {
            ZVCUIVoiceManager.PlayVoice(VOICE_TYPE.VT_CAPTAIN, officer, bShowCaption: true);
        }

        Change(entry => (entry.unitUid, entry.unitType, entry.unitFace) = (uid, GetUnitType(uid), 0));
        UpdateUnitList();
        SelectUnit(m_currentUnitIndex, flash: false);

        // The character goes with his size; the position stays with the place.
        static void HandOver(ZVMBackgroundUnitInfo from, ZVMBackgroundUnitInfo to)
        {
            (to.unitUid, to.unitType, to.unitFace) = (from.unitUid, from.unitType, from.unitFace);
            (to.backImage, to.skinOption) = (from.backImage, from.skinOption);
            (to.unitSize, from.unitSize) = (from.unitSize, to.unitSize);
        }
    }

    void ToggleEmotionMenu()
    {
        if (m_LobbyFace.IsOpen)
        {
            m_LobbyFace.Close();
        }
        else
        {
            OpenEmotionMenu();
        }
    }

    void OpenEmotionMenu()
    {
        if (!HasExpressions)
        {
            m_LobbyFace.Close();
        }
        else
        {
            m_LobbyFace.Open(Army?.GetUnitOrShipFromUID(Entry.unitUid), Entry.unitFace, View.GetUnitIllust());
        }
    }

    void OnSelectFace(ZVMLobbyFaceTemplet face)
    {
        Entry.unitFace = face.Key;
        View.SetDefaultAnimation(face);
    }
}
