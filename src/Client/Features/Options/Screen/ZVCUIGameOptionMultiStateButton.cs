namespace Veltrane.Client;

/// <summary>Steps through a few states, and from the last to the first.</summary>
public sealed class ZVCUIGameOptionMultiStateButton : Component
{
    int m_Min;
    int m_Max;
    int m_Value;
    string[]? m_TextTemplet;
    OnClicked? dOnClicked;

    public ZVCUIComStateButton m_Button = null!;
    public Label m_Text = null!;

    public delegate void OnClicked();

    /// <param name="textTemplet">By value. Null shows the number.</param>
    public void Init(int min, int max, int value, string[]? textTemplet, OnClicked? onClicked)
    {
        (m_Min, m_Max, m_TextTemplet, dOnClicked) = (min, max, textTemplet, onClicked);
        ZVCUtil.SetBindFunction(m_Button, OnClickButton);
        ChangeValue(value);
    }

    /// <summary>One state for each text, from 0.</summary>
    public void Init(string[] textTemplet, Action<int> changed) => Init(0, textTemplet.Length - 1, 0, textTemplet, () => changed(m_Value));

    public int GetValue() => m_Value;

    /// <summary>Without callback. What was stored may be anything, and is brought into the range.</summary>
    public void ChangeValue(int value)
    {
        m_Value = Math.Clamp(value, m_Min, m_Max);
        m_Text.Text = m_TextTemplet?[m_Value] ?? $"{m_Value}";
    }

    void OnClickButton()
    {
        ChangeValue(m_Value < m_Max ? m_Value + 1 : m_Min);
        dOnClicked?.Invoke();
    }
}
