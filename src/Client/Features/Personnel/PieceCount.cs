namespace Veltrane.Client;

/// <summary>How far the player is from scouting a unit. The first of a kind takes more pieces than the next ones.</summary>
readonly record struct PieceCount(long Held, int Needed, bool IsCollected)
{
    public bool IsReady => Held >= Needed;

    public float Ratio => Math.Min(1, (float)Held / Needed);

    public string Text => IsReady ? $"{Held}/{Needed}" : $"<color=harm>{Held}</color>/{Needed}";

    public static PieceCount Of(ZVMPieceTemplet piece)
    {
        var isCollected = ZVCScenManager.CurrentUserData()?.m_ArmyData.IsCollectedUnit(piece.m_PieceGetUintId) == true;
        return new(Holdings.Count(piece.m_PieceId), isCollected ? piece.m_PieceReq : piece.m_PieceReqFirst, isCollected);
    }
}
