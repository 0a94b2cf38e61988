/*
 * Shows one mission as a row with its picture, type, rank, duration, required level and rewards.
 * Init binds the click and, if a handler is given, the pointer entering the row; SetData then
 * fills it for a city and a leader's level. The panel that owns the rows reads IsWithinReach to
 * decide which of them to mark through SetChosen. A click hands MissionID back to the panel, which
 * does the real checking.
 */
using static Veltrane.Client.ZVCUISlot;
using static Veltrane.Model.ZVM_CITY_BUILDING_STAT;
using static Veltrane.Model.ZVMWorldMapMissionTemplet;

namespace Veltrane.Client;

/// <summary>A mission with what it asks and pays. One of the rows has the main button: the one under the pointer.</summary>
public sealed class ZVCUIWorldMapMissionSlot : Component
{
    /// <summary>The leader's level does not matter: they are on the way already.</summary>
    public const int AnyLevel = -1;

    OnClickSlot? dOnClickSlot;

    public Image m_imgMissionBG = null!;
    public Image m_imgMissinRank = null!;
    public Label m_lbName = null!;
    public Label m_lbRequiredLevel = null!;
    public Image m_imgMissionType = null!;
    public Label m_lbMissionType = null!;
    public Label m_lbTime = null!;
    public ZVCUISlot[] m_lstItemSlot = [];
    public ZVCUISlot m_CompleteRewardItemSlot = null!;
    public Sprite m_spMissionExplore = null!;
    public Sprite m_spMissionDefence = null!;
    public Sprite m_spMissionMining = null!;
    public Sprite m_spMissionOffice = null!;
    public Sprite m_spMissionRankS = null!;
    public Sprite m_spMissionRankA = null!;
    public Sprite m_spMissionRankB = null!;
    public Sprite m_spMissionRankC = null!;
    public ZVCUIComStateButton m_cbtnMissionSelect = null!;
    public PointerTriggers m_evtPoint = null!;
    public SceneObject m_objChosen = null!;

    /// <summary>Dims the row without locking its button, which says why.</summary>
    public SceneObject m_objLevelLow = null!;

    public delegate void OnClickSlot(int missionID);

    /// <summary>-1 for none.</summary>
    public int MissionID { get; private set; } = -1;

    /// <summary>
    /// The shade doubles as the record that the leader's level is too low. Showing it for another
    /// reason would also keep the row from being chosen.
    /// </summary>
    public bool IsWithinReach => Object.ActiveSelf && !m_objLevelLow.ActiveSelf;

    public void Init(OnClickSlot? onClick, Action<ZVCUIWorldMapMissionSlot>? onPoint = null)
    {
        dOnClickSlot = onClick;
        ZVCUtil.SetBindFunction(m_cbtnMissionSelect, OnBtnClicked);
        // The row for a mission under way passes no pointer handler, as there is nothing to choose
        // between.
        if (onPoint is not null)
        {
            m_evtPoint.Add(PointerEventKind.PointerEnter, _ => onPoint(this));
        }
    }

    public void SetData(ZVMWorldMapCityData city, ZVMWorldMapMissionTemplet? missionTemplet, int leaderLevel)
    {
        // Without a mission only the ID is reset and the old texts and pictures stay, so the
        // caller has to hide the row.
        MissionID = missionTemplet?.m_ID ?? -1;
        if (missionTemplet is not { } mission)
        {
            return;
        }

        SetPicture(mission);
        m_imgMissionType.Sprite = GetMissionTypeSprite(mission.m_eMissionType);
        m_lbMissionType.Text = ZVCUtilString.GetWorldMapMissionType(mission.m_eMissionType);
        m_imgMissinRank.Sprite = GetMissionRankSprite(mission.m_eMissionRank);
        m_lbName.Text = mission.GetMissionName();
        // The city can change the duration, so it is worked out per city. The cast drops part
        // seconds: 12.51 minutes are 750.6 seconds and show as 750.
        m_lbTime.Text = ZVCUtilString.GetTimeStringFromSeconds((int)(city.GetMissionMinutes(mission) * 60));
        m_lbRequiredLevel.Text = ZVCStringTable.GetString("SI_DP_WORLDMAP_CITY_MISSION_REQ_LEVEL_ONE_PARAM", mission.m_ReqManagerLevel);
        // AnyLevel is -1 and would count as lower than every real requirement, so it is ruled out
        // first. Otherwise a level equal to the requirement is enough: for 25, a leader at 24 is
        // too low and one at 25 is not.
        var isLow = leaderLevel != AnyLevel && leaderLevel < mission.m_ReqManagerLevel;
        m_lbRequiredLevel.Color = isLow ? Palette.Harm : Palette.Muted;
        m_objLevelLow.SetActive(isLow);
        SetRewards(city, mission);
    }

    public void SetChosen(bool isChosen)
    {
        m_objChosen.SetActive(isChosen);
        // The button's own look follows the mark, so both have to change together.
        m_cbtnMissionSelect.Select(isChosen);
    }

    /// <summary>The rewards that the mission always pays, with what the city's buildings add.</summary>
    static List<SlotData> MakeSlotDataListFromMissionTemplet(ZVMWorldMapCityData city, ZVMWorldMapMissionTemplet mission) =>
        [
            .. new[]
            {
                (ZVMMain.IMI_UNIT_EXP, city.GetMissionPay(CBS_MISSION_UNIT_EXP_RATE, mission.m_RewardUnitExp)),
                (ZVMMain.IMI_CREDIT, city.GetMissionPay(CBS_MISSION_CREDIT_RATE, mission.m_RewardCredit)),
                (ZVMMain.IMI_ZERODUZE, city.GetMissionPay(CBS_MISSION_ZERODUZE_RATE, mission.m_RewardZeroduze)),
                (ZVMMain.IMI_INFORMATION, city.GetMissionPay(CBS_MISSION_INFORMATION_RATE, mission.m_RewardInformation)),
            }
                .Where(static reward => reward.Item2 > 0)
                .Select(static reward => SlotData.MakeMiscItemData(reward.Item1, reward.Item2)),
        ];

    void SetPicture(ZVMWorldMapMissionTemplet mission)
    {
        // If the picture is missing, the row keeps the one it had, and the log names the file to
        // look for.
        if (mission.GetPicture() is { } picture)
        {
            m_imgMissionBG.Sprite = picture;
        }
        else
        {
            Log.Warn($"MissionBG sprite not found. mission id {mission.m_ID}, spriteName {mission.m_WorldMapMissionThumbnailFile}");
        }
    }

    /// <summary>
    /// Only three types are named; defence and any type added later get the defence picture.
    /// </summary>
    Sprite GetMissionTypeSprite(WorldMapMissionType type) =>
        type switch
        {
            WorldMapMissionType.WMT_EXPLORE => m_spMissionExplore,
            WorldMapMissionType.WMT_MINING => m_spMissionMining,
            WorldMapMissionType.WMT_OFFICE => m_spMissionOffice,
            _ => m_spMissionDefence,
        };

    /// <summary>
    /// Ranks other than S, A and B, including any new one, are shown as C.
    /// </summary>
    Sprite GetMissionRankSprite(WorldMapMissionRank rank) =>
        rank switch
        {
            WorldMapMissionRank.WMMR_S => m_spMissionRankS,
            WorldMapMissionRank.WMMR_A => m_spMissionRankA,
            WorldMapMissionRank.WMMR_B => m_spMissionRankB,
            _ => m_spMissionRankC,
        };

    void SetRewards(ZVMWorldMapCityData city, ZVMWorldMapMissionTemplet mission)
    {
        // Amounts are tested after the city's rates are applied, and those not above zero are
        // dropped. The list closes up: 100, 0, 0 and 5 give two entries, unit experience and
        // information, with no gap between them.
        var paid = MakeSlotDataListFromMissionTemplet(city, mission);
        foreach (var (slot, entry) in m_lstItemSlot.ShowFor(paid))
        {
            slot.SetData(entry);
        }

        // A quantity of zero means that the mission has no extra reward. The slot is then hidden
        // and not filled, so its old content does not matter.
        var hasExtra = mission.m_CompleteRewardQuantity > 0;
        m_CompleteRewardItemSlot.SetActive(hasExtra);
        if (hasExtra)
        {
            m_CompleteRewardItemSlot.SetData(
                SlotData.MakeRewardTypeData(mission.m_CompleteRewardType, mission.m_CompleteRewardID, mission.m_CompleteRewardQuantity)
            );
            m_CompleteRewardItemSlot.SetAdditionalText(ZVCUtilString.GET_STRING_WORLDMAP_CITY_MISSION_REWARD_ADD_TEXT);
        }
    }

    void OnBtnClicked()
    {
        // Only a locked button swallows the click. A row dimmed for its level is not locked, so
        // its click still reaches the panel, which answers with the reason.
        if (!m_cbtnMissionSelect.m_bLock)
        {
            dOnClickSlot?.Invoke(MissionID);
        }
    }
}
