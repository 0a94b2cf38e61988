/*
 * Shows the squad of one stage and opens the squad screen for it. SetData stores trim, stage and
 * level, then redraws ship and power warning from the local deck and the boss from the stage; it
 * runs again when the level or a squad changes. OnClickAddSquad hands over to ZVCUIDeckViewer, and
 * LeaveSquadScreen calls back into the popup, which redraws its squad slots. The penalty tip uses
 * the shortfall that SetWarningState left in m_operationLowDelta.
 */
using System.Globalization;
using static Veltrane.Client.ZVCResourceUtility;

namespace Veltrane.Client;

/// <summary>The squad for one stage: its ship, whoever awaits it, and whether it is strong enough.</summary>
public sealed class ZVCUITrimSquadSlot : Component
{
    Action? m_dOnDeckConfirm;

    /// <summary>From 0; also the number of the local deck.</summary>
    int m_slotIndex;
    ZVMTrimTemplet? trim;
    int m_trimDungeonId;
    int m_trimLevel;

    /// <summary>In hundredths of a percent.</summary>
    int m_operationLowDelta;

    public SceneObject m_objWarning = null!;
    public SceneObject m_objShipRoot = null!;
    public SceneObject m_objAddImage = null!;
    public SceneObject m_objStageNormalState = null!;
    public SceneObject m_objStageLowPowerState = null!;
    public Image m_imgShip = null!;
    public Image m_imgBoss = null!;
    public Label m_lbShipLevel = null!;
    public Label m_lbPower = null!;
    public Label m_lbStageNumberOn = null!;
    public Label m_lbStageNumberOff = null!;
    public ZVCUIComStateButton m_csbtnAddSquad = null!;
    public ZVCUIComStateButton? m_csbtnWarning;
    public ZVCUIComStateButton m_csbtnBoss = null!;

    /// <summary>
    /// Looked up at each use, so it follows the level; null without a trim.
    /// </summary>
    ZVMTrimDungeonTemplet? Stage => trim?.FindDungeon(m_trimDungeonId, m_trimLevel);

    public bool IsActive() => Object.ActiveSelf;

    public void SetActive(bool value) => Object.SetActive(value);

    public void Init(int slotIndex, Action onDeckConfirm)
    {
        (m_slotIndex, m_dOnDeckConfirm) = (slotIndex, onDeckConfirm);
        ZVCUtil.SetBindFunction(m_csbtnAddSquad, OnClickAddSquad);
        ZVCUtil.SetBindFunction(m_csbtnBoss, OnClickBoss);
        // Cleared first, so that one press runs OnSquadButtonDown only once. The event brings the
        // press along, whose position places the tip.
        m_csbtnWarning?.PointerDown.RemoveAll();
        m_csbtnWarning?.PointerDown.Add(OnSquadButtonDown);
    }

    public void SetData(int trimId, int trimDungeonId, int trimLevel)
    {
        (trim, m_trimDungeonId, m_trimLevel) = (ZVMTrimTemplet.Find(trimId), trimDungeonId, trimLevel);
        m_lbStageNumberOn.Text = m_lbStageNumberOff.Text = $"{m_slotIndex + 1}";
        SetShipStateData(ZVCScenManager.CurrentUserData());
        SetWarningState();
        // Without a stage or a face card name the picture is emptied, so that of an earlier stage
        // does not stay.
        m_imgBoss.Sprite = Stage is { TimeBossFaceCard: { Length: > 0 } face }
            ? GetOrLoadAssetResource<Sprite>("AB_UI_TRIM_BOSS_THUMBNAIL", face, tryParseAssetName: true)
            : null;
    }

    void SetShipStateData(ZVMUserData? userData)
    {
        // A uid of 0 or less means no ship; portrait and level are then left alone, and the sign
        // to add one shows instead.
        var uid = ZVCLocalDeckDataManager.GetShipUId(m_slotIndex);
        m_objShipRoot.SetActive(uid > 0);
        m_objAddImage.SetActive(uid <= 0);
        if (uid > 0)
        {
            var ship = userData?.m_ArmyData.GetShipFromUID(uid);
            m_imgShip.Sprite = GetorLoadUnitSprite(eUnitResourceType.FACE_CARD, ship);
            m_lbShipLevel.Text = ZVCStringTable.GetString("SI_DP_LEVEL_ONE_PARAM", ship?.m_UnitLevel ?? 0);
        }
    }

    void SetWarningState()
    {
        var power = ZVCLocalDeckDataManager.GetOperationPower(m_slotIndex, false, false, false);
        // Null means the power is enough. The field gets 0 then, so no shortfall from an earlier
        // level or squad lingers for the tip.
        var shortfall = ZVMTrimPointTemplet.ShortfallOf(m_trimLevel, power);
        m_operationLowDelta = shortfall ?? 0;
        m_lbPower.Text = $"{power:N0}";
        m_lbPower.Color = shortfall is null ? Palette.Text : Palette.Harm;
        m_objWarning.SetActive(shortfall is not null);
        m_objStageLowPowerState.SetActive(shortfall is not null);
        m_objStageNormalState.SetActive(shortfall is null);
    }

    void OnSquadButtonDown(PointerEventData press)
    {
        // Without a trim, or without a penalty for this shortfall, no tip opens.
        if (trim?.PenaltyFor(m_operationLowDelta) is { } penalty)
        {
            // A shortfall of 4 is 0.04 percent and would read 0.0 with one decimal, so values
            // under 10 get two; 1234 reads 12.3.
            var percent = (m_operationLowDelta / 100f).ToString(m_operationLowDelta < 10 ? "0.00" : "0.0", CultureInfo.CurrentCulture);
            var shortfall = ZVCStringTable.GetString("SI_PF_TRIM_DUNGEON_SQUAD_COMBAT_PENALTY_TEXT", percent);
            ZVCUITrimToolTip.Instance?.Open($"{shortfall}\n{penalty.BattleCondDesc_Translated}", press.Position);
        }
    }

    void OnClickBoss() => ZVCPopupEnemyList.Instance?.Open(Stage?.DungeonTempletBase);

    void OnClickAddSquad()
    {
        if (trim is null)
        {
            return;
        }

        // The screen opens at this slot's deck but lists the decks of all stages, so one visit can
        // change several.
        ZVCUIDeckViewer.Instance?.Open(
            new()
            {
                MenuName = ZVCUITrimUtility.NameOf(trim),
                eDeckviewerMode = ZVCUIDeckViewer.DeckViewerMode.PrepareLocalDeck,
                DeckIndex = new(ZVM_DECK_TYPE.NDT_NORMAL, m_slotIndex),
                ShowDeckIndexList = [.. Enumerable.Range(0, ZVMTrimTemplet.TrimDungeonCount)],
                dCheckSideMenuButton = static _ => ZVM_ERROR_CODE.NEC_OK,
                dOnSideMenuButtonConfirm = _ => LeaveSquadScreen(),
                dOnBackButton = LeaveSquadScreen,
                bEnableDefaultBackground = true,
            }
        );
    }

    void LeaveSquadScreen()
    {
        // Confirming and going back both come here, so going back keeps the edits too. The
        // callback comes last, once the decks are saved and the screen is told to close.
        ZVCLocalDeckDataManager.SaveLocalDeck();
        ZVCUIDeckViewer.CheckInstanceAndClose();
        m_dOnDeckConfirm?.Invoke();
    }
}
