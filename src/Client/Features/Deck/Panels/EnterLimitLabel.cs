namespace Veltrane.Client;

/// <summary>How many entries of a stage are left; hidden for a stage without a limit.</summary>
public sealed class EnterLimitLabel : Component
{
    public Label m_lbText = null!;

    public void Show(ZVMStageTemplet? stage)
    {
        Object.Hide();
        stage?.ShowEnterLimit(Object, m_lbText);
    }
}
