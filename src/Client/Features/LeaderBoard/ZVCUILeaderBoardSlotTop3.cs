namespace Veltrane.Client;

public sealed class ZVCUILeaderBoardSlotTop3 : Component
{
    public ZVCUILeaderBoardSlot m_Top1 = null!;
    public ZVCUILeaderBoardSlot m_Top2 = null!;
    public ZVCUILeaderBoardSlot m_Top3 = null!;

    ZVCUILeaderBoardSlot[] Places => [m_Top1, m_Top2, m_Top3];

    public void Init() => Array.ForEach(Places, static place => place.Init());

    public void SetData(IReadOnlyList<LeaderBoardSlotData> rows, int boardCriteria, Action onTouched)
    {
        foreach (var (place, row) in Places.Zip(rows))
        {
            place.SetData(row, boardCriteria, onTouched, bUsePercentRank: false, bShowMyRankIcon: true);
        }
    }
}
