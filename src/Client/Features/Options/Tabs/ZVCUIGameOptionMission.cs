using static Veltrane.Model.ZVM_GAME_TYPE;

namespace Veltrane.Client;

/// <summary>What is being played, how its missions stand, and the ways out of it.</summary>
public sealed partial class ZVCUIGameOptionMission : ZVCUIGameOptionContentBase
{
    public SceneObject ZVM_UI_GAME_OPTION_MISSION_TEXT = null!;
    public Label m_ZVM_UI_GAME_OPTION_EPISODE_TEXT_TITLE = null!;
    public Label m_ZVM_UI_GAME_OPTION_EPISODE_TEXT_TITLE2 = null!;
    public Label m_ZVM_UI_GAME_OPTION_EPISODE_TEXT_NAME = null!;
    public Label m_ZVM_UI_GAME_OPTION_EPISODE_TEXT_DESC = null!;
    public Label m_ZVM_UI_GAME_OPTION_MISSION_TEXT_TITLE = null!;
    public Label m_ZVM_UI_GAME_OPTION_MISSION_TEXT_CONDITION1 = null!;
    public Label m_ZVM_UI_GAME_OPTION_MISSION_TEXT_CONDITION2 = null!;
    public Label m_ZVM_UI_GAME_OPTION_MISSION_TEXT_CONDITION3 = null!;
    public ZVCUIComStateButton m_csbtnClassInfoHelp = null!;

    /// <summary>By group.</summary>
    public ZVCUIGameOptionMissionContentBase[] m_MissionConditions = [];

    public enum MissionContentGroup
    {
        None = -1,
        Warfare,
        Mission,
        Dive,
        Max,
    }

    public static MissionContentGroup GetMissionContentGroupByMenuType(ZVC_GAME_OPTION_MENU_TYPE? menuType) =>
        menuType switch
        {
            ZVC_GAME_OPTION_MENU_TYPE.WARFARE => MissionContentGroup.Warfare,
            ZVC_GAME_OPTION_MENU_TYPE.DUNGEON => MissionContentGroup.Mission,
            ZVC_GAME_OPTION_MENU_TYPE.DIVE => MissionContentGroup.Dive,
            _ => MissionContentGroup.None,
        };

    public override void Init()
    {
        var warfare = m_MissionConditions[(int)MissionContentGroup.Warfare];
        Bind(warfare.m_GiveUpButton, ZVC_SCEN_WARFARE_GAME.TryGiveUp);
        Bind(warfare.m_LeaveButton!, ZVC_SCEN_WARFARE_GAME.TryTempLeave);
        var dive = m_MissionConditions[(int)MissionContentGroup.Dive];
        Bind(dive.m_GiveUpButton, ZVC_SCEN_DIVE.TryGiveUp);
        Bind(dive.m_LeaveButton!, ZVC_SCEN_DIVE.TryTempLeave);
        Bind(m_MissionConditions[(int)MissionContentGroup.Mission].m_GiveUpButton, OnClickDungeonGiveUpButton);
        Bind(m_csbtnClassInfoHelp, OnClassInfoHelp);
    }

    public override void SetContent() => ChangeMissionContent(GetMissionContentGroupByMenuType(ZVCUIGameOption.Instance?.GetMenuType()));

    static void OnClassInfoHelp() => ZVCUIPopupTutorialImagePanel.Instance?.Open("GUIDE_BATTLE_UNIT_2", null);

    static void OnClickDungeonGiveUpButton()
    {
        if (BattleStage.Game is not { } game || game.GetGameData()?.m_ZVM_GAME_TYPE is not { } type)
        {
            return;
        }

        if (type == NGT_PRACTICE)
        {
            game.GetGameHud().PracticeGoBack();
            return;
        }

        if (type is not (NGT_TRIM or NGT_FIERCE or NGT_WARFARE) && ZVCRepeatOperaion.Current?.CheckRepeatOperationRealStop() == true)
        {
            return;
        }

        var retries = ZVCScenManager.CurrentUserData()?.TrimData.TrimIntervalData?.trimRetryCount ?? 0;
        var question = type switch
        {
            NGT_TRIM when retries < 1 => Text("SI_PF_TRIM_DUNGEON_RESULT_RESET_NO_COUNT_EXIT"),
            NGT_TRIM => ZVCStringTable.GetString("SI_PF_TRIM_DUNGEON_RESULT_RESET_COUNT_EXIT", retries),
            NGT_FIERCE => Text("SI_PF_FIERCE_BATTLE_GIVE_UP_POPUP"),
            _ when game.MultiplyReward > 1 => Text("SI_DP_MULTIPLY_OPERATION_DUNGEON_OUT_POPUP_DESC"),
            _ => Text("SI_DP_OPTION_MISSION_GIVE_UP_WARNING"),
        };
        Prompts.WarnText(question, ZVCPacketSender.Send_ZVMPacket_GAME_GIVEUP_REQ);
    }

    static void ShowDive(ZVCUIGameOptionMissionContentBase panel)
    {
        if (ZVCScenManager.CurrentUserData()?.m_DiveGameData?.Floor?.Templet is { } floor)
        {
            panel.m_LV_COUNT?.Text = $"{floor.StageLevel}";
            panel.m_RANDOM_SET_COUNT?.Text = $"{floor.RandomSetCount}";
            panel.m_NAME_TEXT?.Text = Text(floor.StageName);
            panel.m_NAME_SUB_TEXT?.Text = Text(floor.StageNameSub);
        }
    }

    void SetActiveMissionContent(MissionContentGroup group)
    {
        ZVM_UI_GAME_OPTION_MISSION_TEXT.SetActive(group is MissionContentGroup.Warfare or MissionContentGroup.Mission);
        foreach (var (index, panel) in m_MissionConditions.Index())
        {
            panel.Object.SetActive(index == (int)group);
        }
    }

    void ChangeMissionContent(MissionContentGroup group)
    {
        SetActiveMissionContent(group);
        switch (group)
        {
            case MissionContentGroup.Dive:
                ShowDive(m_MissionConditions[(int)group]);
                break;
            case MissionContentGroup.Warfare:
                ShowMissions(m_MissionConditions[(int)group], OfWarfare(), "SI_DP_OPTION_MEDAL_COND");
                break;
            case MissionContentGroup.Mission:
                ShowMissions(m_MissionConditions[(int)group], OfBattle(), "SI_DP_OPTION_RANK_COND");
                m_MissionConditions[(int)group]
                    .m_GiveUpButton.Object.SetActive(
                        ZVCTutorialManager.CanGiveupDungeon(BattleStage.Game?.GetGameData()?.m_DungeonID ?? 0)
                    );
                break;
        }
    }

    void ShowMissions(ZVCUIGameOptionMissionContentBase panel, MissionData data, string heading)
    {
        var (stage, name) = (data.Stage, data.m_MissionName);
        var description = stage?.GetStageDesc();
        if (ZVCTrimManager.TrimModeState is { } run)
        {
            var trim = ZVCTrimManager.GetTrimTemplet();
            name = $"{(trim is null ? " - " : Text(trim.TirmGroupName))} {Text("SI_PF_TRIM_MAIN_LEVEL_TEXT")}{run.trimLevel}";
            description = trim is null ? "" : Text(trim.TirmGroupDesc);
        }

        m_ZVM_UI_GAME_OPTION_EPISODE_TEXT_TITLE.Text = stage is null ? "" : ZVCUtilString.GetEpisodeTitle(stage.EpisodeTemplet, stage);
        m_ZVM_UI_GAME_OPTION_EPISODE_TEXT_TITLE2.Text = stage is null ? "" : ZVCUtilString.GetEpisodeNumber(stage.EpisodeTemplet, stage);
        m_ZVM_UI_GAME_OPTION_EPISODE_TEXT_NAME.Text = name ?? "";
        m_ZVM_UI_GAME_OPTION_EPISODE_TEXT_DESC.Text = description ?? "";
        // A battle without missions of its own has an aim, but gives no medals.
        var givesMedals = data is not { m_MissionCondition2Text: null or "", m_MissionCondition3Text: null or "" };
        m_ZVM_UI_GAME_OPTION_MISSION_TEXT_TITLE.Text = Text(givesMedals ? heading : "SI_DP_OPTION_AIM");
        ShowCondition(m_ZVM_UI_GAME_OPTION_MISSION_TEXT_CONDITION1, panel.m_ConditionImage_1, data.m_MissionCondition1Text, data.Held?[0]);
        ShowCondition(m_ZVM_UI_GAME_OPTION_MISSION_TEXT_CONDITION2, panel.m_ConditionImage_2, data.m_MissionCondition2Text, data.Held?[1]);
        ShowCondition(m_ZVM_UI_GAME_OPTION_MISSION_TEXT_CONDITION3, panel.m_ConditionImage_3, data.m_MissionCondition3Text, data.Held?[2]);

        void ShowCondition(Label line, Image? mark, string? text, bool? isHeld)
        {
            line.Text = text ?? "";
            mark?.Color = isHeld == false ? Palette.Line : Palette.Gold;
            mark?.Object.SetActive(givesMedals && line.Text.Length > 0);
        }
    }
}
