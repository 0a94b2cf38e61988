/*
 * Reads a phase from its table row, links it to its dungeon group and event deck, and checks that
 * they fit together. LoadFromLua stores only the numbers of group and deck; Join replaces them
 * with objects. Validate goes through the dungeons of the group, so it needs both this Join and
 * that of the groups, which fills in the dungeons.
 */
using static Veltrane.Model.ZVMTempletError;

namespace Veltrane.Model;

public sealed partial class ZVMPhaseTemplet
{
    string DebugName => $"[{Id}]{StrId}";

    public static ZVMPhaseTemplet? LoadFromLua(ZVMLua lua)
    {
        // Checked before anything is read: a row for other contents yields null instead of a
        // phase.
        if (!ZVMContentsVersionManager.CheckContentsVersion(lua))
        {
            return null;
        }

        var phase = new ZVMPhaseTemplet
        {
            Id = lua.GetInt32("m_PhaseID"),
            phaseGroupId = lua.GetInt32("m_PhaseGroupID"),
            StrId = lua.GetString("m_PhaseStrID") ?? "",
            Name = lua.GetString("m_PhaseName") ?? "",
            Desc = lua.GetString("m_PhaseDesc") ?? "",
            Icon = lua.GetString("m_PhaseIcon") ?? "",
            PhaseLevel = lua.GetInt32("m_PhaseLevel"),
            m_UseEventDeck = lua.GetInt32("m_UseEventDeck", 0),
            m_bBonus_Resource = lua.GetBoolean("m_bBonus_Resource", false),
            m_CutScenStrIDBefore = lua.GetText("m_CutScenStrIDBefore"),
            m_CutScenStrIDAfter = lua.GetText("m_CutScenStrIDAfter"),
            m_Intro = lua.GetText("m_Intro"),
            m_LoadingImage = lua.GetText("m_LoadingImage"),
            m_Outro = lua.GetText("m_Outro"),
            m_DGMissionType_1 = lua.GetEnum("m_DGMissionType_1", DUNGEON_GAME_MISSION_TYPE.DGMT_NONE),
            m_DGMissionValue_1 = lua.GetInt32("m_DGMissionValue_1", 0),
            m_DGMissionType_2 = lua.GetEnum("m_DGMissionType_2", DUNGEON_GAME_MISSION_TYPE.DGMT_NONE),
            m_DGMissionValue_2 = lua.GetInt32("m_DGMissionValue_2", 0),
            m_RewardUserEXP = lua.GetInt32("m_RewardUserEXP", 0),
            m_RewardUnitEXP = lua.GetInt32("m_RewardUnitEXP", 0),
            m_RewardCredit_Min = lua.GetInt32("m_RewardCredit_Min", 0),
            m_RewardCredit_Max = lua.GetInt32("m_RewardCredit_Max", 0),
        };
        // Reward columns are numbered from 1. A slot counts only if both its group and its rate
        // are read, and a slot left out does not end the loop, so the index in rewards can differ
        // from the column's number.
        for (var n = 1; n <= DungeonReward.MAX_REWARD_COUNT; n++)
        {
            if (lua.GetData($"m_RewardGroupID_{n}", out int group, 0) && lua.GetData($"m_fRewardRate_{n}", out int rate, 0))
            {
                phase.rewards.Add(new() { m_RewardGroupID = group, m_RewardRate = rate });
            }
        }

        return phase;
    }

    public void Join()
    {
        PhaseList = ZVMPhaseGroupTemplet.Find(phaseGroupId);
        Require(PhaseList is not null, $"{DebugName} invalid groupId:{phaseGroupId}");
        // With 0 the players bring their own decks, so nothing is looked up and EventDeckTemplet
        // stays null.
        if (m_UseEventDeck >= 1)
        {
            EventDeckTemplet = ZVMDungeonManager.GetEventDeckTemplet(m_UseEventDeck);
            Require(EventDeckTemplet is not null, $"{DebugName} invalid eventDeckId:{m_UseEventDeck}");
        }
    }

    public void Validate()
    {
        // Without a PhaseList this loop has nothing to check; Join has already reported the
        // missing group.
        foreach (var dungeon in Dungeons)
        {
            // A phase with an event deck may hold any dungeon. With m_UseEventDeck 0, a single
            // dungeon that uses an event deck is reported.
            Require(
                m_UseEventDeck > 0 || !dungeon.IsUsingEventDeck(),
                $"{DebugName} 이벤트덱 미사용 페이즈 모드는 이벤트덱 미사용 던전만 연결 가능. phaseGroupId: {phaseGroupId}, dungeon id: {dungeon.m_DungeonID}"
            );
        }
    }
}
