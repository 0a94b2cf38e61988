namespace Veltrane.Client;

/// <summary>Stands where a unit or a piece of equipment will be, and invites the player to choose one.</summary>
public sealed class ZVCUIUnitSelect : Component
{
    public Animator m_Anim = null!;
    public ZVCUIComStateButton m_UNIT_add = null!;

    public void Init(Action? addListener = null)
    {
        Close();
        if (addListener is not null)
        {
            SetListener(addListener);
        }
    }

    public void SetListener(Action addListener) => ZVCUtil.SetBindFunction(m_UNIT_add, addListener);

    public void Open() => Object.Show();

    public void Close() => Object.Hide();

    public void Outro() => m_Anim.SetTrigger("Exit");
}
