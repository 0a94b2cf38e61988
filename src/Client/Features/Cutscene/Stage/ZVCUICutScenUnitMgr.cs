namespace Veltrane.Client;

/// <summary>The three places in which the characters of a cutscene stand.</summary>
public sealed class ZVCUICutScenUnitMgr : Component
{
    bool m_bPause;

    public ZVCCutUnit m_zvcCutUnitLeft = null!;
    public ZVCCutUnit m_zvcCutUnitRight = null!;
    public ZVCCutUnit m_zvcCutUnitCenter = null!;

    List<ZVCCutUnit> m_arrCutUnit => field ??= [m_zvcCutUnitLeft, m_zvcCutUnitRight, m_zvcCutUnitCenter];

    public void Open() => Object.Show();

    public void SetPause(bool bPause) => m_bPause = bPause;

    public void SetUnit(ZVCCutScenCharTemplet character, ZVCCutTemplet cut)
    {
        if (At(cut.CutUnitPos) is not { } slot)
        {
            return;
        }

        var from = cut.CutUnitAction == CutUnitPosAction.MOVE ? At(cut.m_StartPosType) : null;
        slot.SetUnit(character, cut, from);
        if (from != slot)
        {
            from?.Vanish();
        }

        DarkenOtherUnitColor(cut.CutUnitPos);
    }

    /// <summary>A cut that names no place clears the stage.</summary>
    public void ClearUnit(ZVCCutTemplet cut)
    {
        if (At(cut.CutUnitPos) is { } slot)
        {
            slot.ClearUnit(cut);
        }
        else
        {
            m_arrCutUnit.ForEach(static one => one.Vanish());
        }
    }

    public bool IsFinished() => m_arrCutUnit.TrueForAll(static slot => slot.IsFinished());

    public bool IsExistUnitInScen() => m_arrCutUnit.Exists(static slot => slot.Object.ActiveSelf);

    public void Finish() => m_arrCutUnit.ForEach(static slot => slot.FinishUnit());

    public void StopCrash() => m_arrCutUnit.ForEach(static slot => slot.StopUnitCrash());

    public void Close()
    {
        Object.Hide();
        m_arrCutUnit.ForEach(static slot => slot.Close());
    }

    protected override void OnFrame()
    {
        if (!m_bPause)
        {
            m_arrCutUnit.ForEach(static slot => slot.ManualUpdate());
        }
    }

    ZVCCutUnit? At(CutUnitPosType posType) => m_arrCutUnit.ElementAtOrDefault((int)posType);

    void DarkenOtherUnitColor(CutUnitPosType posType) =>
        m_arrCutUnit.FindAll(other => other != At(posType)).ForEach(static other => other.DarkenUnit());
}
