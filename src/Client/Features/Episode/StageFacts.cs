using static Veltrane.Client.ZVCStringTable;
using static Veltrane.Model.DUNGEON_GAME_MISSION_TYPE;

namespace Veltrane.Client;

/// <summary>What the screens say of a stage, whichever of the three kinds of battle it plays.</summary>
public static class StageFacts
{
    extension(ZVMStageTemplet stage)
    {
        public bool IsCutscene => stage.DungeonTempletBase?.m_DungeonType == ZVM_DUNGEON_TYPE.NDT_CUTSCENE;

        public bool IsDaily => stage.EpisodeCategory == EPISODE_CATEGORY.EC_DAILY;

        public bool IsPractice => stage.m_STAGE_SUB_TYPE == STAGE_SUB_TYPE.SST_PRACTICE;

        public bool IsTutorial => stage.m_STAGE_SUB_TYPE == STAGE_SUB_TYPE.SST_TUTORIAL;

        public bool IsCleared => ZVMEpisodeMgr.CheckClear(Operations.User, stage);

        /// <summary>Its tag is open, and the player meets its condition.</summary>
        public bool IsReached => ZVMEpisodeMgr.CheckEpisodeMission(Operations.User, stage);

        /// <summary>Reached, and never started.</summary>
        public bool IsNew =>
            stage.IsReached
            && !stage.IsCleared
            && !StoredSettings.Store.Has(ZVCUtil.GetEnteredKey(Operations.User, stage.m_StageBattleStrID));

        public int EnemyLevel =>
            stage.PhaseTemplet?.PhaseLevel ?? stage.DungeonTempletBase?.m_DungeonLevel ?? stage.WarfareTemplet?.m_WarfareLevel ?? 0;

        /// <summary>All dungeons that are fought in the stage.</summary>
        public IEnumerable<ZVMDungeonTempletBase> Dungeons =>
            stage switch
            {
                { DungeonTempletBase: { } dungeon } => [dungeon],
                { PhaseTemplet: { } phase } => phase.Dungeons,
                { WarfareTemplet.MapTemplet: { } map } => map.GetDungeonStrIDList()
                    .Select(ZVMDungeonManager.GetDungeonTempletBase)
                    .OfType<ZVMDungeonTempletBase>(),
                _ => [],
            };

        public bool HasCutscene =>
            stage.CutsceneBefore.Length > 0 || stage.CutsceneAfter.Length > 0 || stage.Dungeons.Any(static one => one.HasCutscen());

        /// <summary>The victory first; then the two missions, where it has them.</summary>
        public List<StageMission> Missions =>
            stage switch
            {
                { DungeonTempletBase: { } dungeon } => StageMission.Of(dungeon),
                { PhaseTemplet: { } phase } => StageMission.Of(phase),
                { WarfareTemplet: { } warfare } => StageMission.Of(warfare),
                _ => [],
            };

        /// <summary>"TR.1", "#1", "Tier 1" or "1-1"; "0-1" in the prologue, which comes before the first act.</summary>
        public string Number =>
            stage.IsPractice ? $"TR.{stage.m_StageUINum}"
            : stage.IsCutscene ? $"#{stage.m_StageUINum}"
            : stage.IsDaily ? ZVCUtilString.GetDailyDungeonLVDesc(stage.m_StageUINum)
            : $"{(stage.IsTutorial ? 0 : stage.ActId)}-{stage.m_StageUINum}";

        public string NumberAndName =>
            stage.IsPractice || stage.IsCutscene ? $"{stage.Number} {stage.GetDungeonName()}"
            : stage.IsDaily ? $"{stage.GetDungeonName()} {stage.Number}"
            : $"{stage.Number}. {stage.GetDungeonName()}";

        /// <summary>Hides the group for a stage without a limit.</summary>
        public void ShowEnterLimit(SceneObject group, Label label)
        {
            var key = stage.EnterLimitCond switch
            {
                >= SHOP_RESET_TYPE.WEEK and <= SHOP_RESET_TYPE.WEEK_SAT => "SI_DP_POPUP_DUNGEON_ENTER_LIMIT_DESC_WEEK_02",
                SHOP_RESET_TYPE.MONTH => "SI_DP_POPUP_DUNGEON_ENTER_LIMIT_DESC_MONTH_02",
                _ => "SI_DP_POPUP_DUNGEON_ENTER_LIMIT_DESC_ACTIVE_02",
            };
            group.SetActive(stage.EnterLimit > 0);
            label.Text = GetString(key, stage.EntriesLeft() ?? 0, stage.EnterLimit);
            label.Color = stage.EntriesLeft() < 1 ? Palette.Harm : Palette.Text;
        }

        /// <summary>Hides the group for a stage that gives no more of anything.</summary>
        public void ShowBonus(SceneObject group, Image icon, bool big = false)
        {
            icon.Sprite = ZVCUtil.GetBounsTypeIcon(stage.m_BuffType, big);
            group.SetActive(icon.Sprite is not null);
        }
    }
}
