namespace Veltrane.Client;

/// <summary>What a battle's medals are given for, and which of them the player has.</summary>
public sealed class ZVCUIComDungeonMission : Component
{
    /// <summary>Each lies in its medal's row.</summary>
    public List<Label> m_lstMissionText = [];

    public List<Image> m_lstMissionIcon = [];

    public void SetData(ZVMDungeonTempletBase dungeon, bool bTextOnly = false) => SetData(StageMission.Of(dungeon), bTextOnly);

    public void SetData(ZVMPhaseTemplet phase, bool bTextOnly = false) => SetData(StageMission.Of(phase), bTextOnly);

    public void SetData(ZVMWarfareTemplet warfare, bool bTextOnly = false) => SetData(StageMission.Of(warfare), bTextOnly);

    public void SetData(List<StageMission> missions, bool bTextOnly = false)
    {
        foreach (var (i, text) in m_lstMissionText.Index())
        {
            text.Object.Parent!.SetActive(i < missions.Count);
            if (i < missions.Count)
            {
                text.Text = missions[i].Text;
                text.Color = missions[i].IsDone ? Palette.Text : Palette.Muted;
                m_lstMissionIcon[i].Color = missions[i].IsDone && !bTextOnly ? Palette.Gold : Palette.Line;
            }
        }
    }
}
