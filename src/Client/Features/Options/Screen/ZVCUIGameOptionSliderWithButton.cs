/*
 * Keeps one whole number in step with a slider, a label and up to three step buttons. Drags and
 * clicks go through ChangeValueWithWarning, which either stores the number through ChangeValue or
 * asks first. ChangeValue clamps, redraws and runs the callback. SetWarningPopup has to follow
 * Init, which puts the threshold back above the maximum. While disabled, the label holds a given
 * text and reports from the slider are ignored.
 */
namespace Veltrane.Client;

/// <summary>A slider of whole numbers that can ask before a high value, and can stand aside for a text.</summary>
public sealed class ZVCUIGameOptionSliderWithButton : Component
{
    int m_Min;
    int m_Max;
    int m_Value;
    string[]? m_TextTemplet;
    OnChanged? dOnChanged;
    int m_WarningValue;
    string m_WarningTilte = "";
    string m_WarningDesc = "";

    public Slider m_Slider = null!;
    public Image? m_SliderHandle;
    public Color m_OriginalHandleColor;
    public Color m_DisabledHandleColor;
    public ZVCUIComStateButton? m_PlusButton;
    public ZVCUIComStateButton? m_MinusButton;
    public ZVCUIComStateButton? m_ChangeButton;
    public Label m_Text = null!;

    public delegate void OnChanged();

    enum ButtonType
    {
        Plus,
        Minus,
        Change,
    }

    public bool isDisabled { get; private set; }

    /// <param name="textTemplet">By value. Null shows the number.</param>
    public void Init(int min, int max, int value, string[]? textTemplet, OnChanged? onChanged)
    {
        (m_Min, m_Max, m_WarningValue, m_TextTemplet) = (min, max, max + 1, textTemplet);
        (m_Slider.Max, m_Slider.Min) = (max, min);
        // Comes before dOnChanged is assigned, so a first Init does not run the callback.
        ChangeValue(value);
        dOnChanged = onChanged;
        ZVCUtil.SetSliderValueChangedDelegate(m_Slider, OnValueChangedSlider);
        ZVCUtil.SetBindFunction(m_PlusButton, () => OnClickButton(ButtonType.Plus));
        ZVCUtil.SetBindFunction(m_MinusButton, () => OnClickButton(ButtonType.Minus));
        ZVCUtil.SetBindFunction(m_ChangeButton, () => OnClickButton(ButtonType.Change));
    }

    public void SetWarningPopup(int warningValue, string warningTitle, string warningDesc) =>
        (m_WarningValue, m_WarningTilte, m_WarningDesc) = (warningValue, warningTitle, warningDesc);

    /// <summary>Any of its buttons enables it again.</summary>
    public void SetDisabled(bool disabled, string text = "")
    {
        (isDisabled, m_Slider.AcceptsInput) = (disabled, !disabled);
        m_SliderHandle?.Color = disabled ? m_DisabledHandleColor : m_OriginalHandleColor;
        if (disabled)
        {
            m_Text.Text = text;
        }
    }

    public int GetValue() => m_Value;

    /// <summary>
    /// Lowers m_Value before the slider's Max, so a report from the slider would carry the number
    /// already stored. The warning threshold stays as it was.
    /// </summary>
    public void SetMax(int value)
    {
        (m_Max, m_Value) = (value, Math.Min(m_Value, value));
        m_Slider.Max = value;
        ChangeValue(m_Value);
    }

    public void ChangeValue(int value)
    {
        // m_Value is assigned before the slider, so a report raised by this line finds no
        // difference in OnValueChangedSlider.
        m_Slider.Value = m_Value = Math.Clamp(value, m_Min, m_Max);
        m_Text.Text = m_TextTemplet?[m_Value] ?? $"{m_Value}";
        dOnChanged?.Invoke();
    }

    void ChangeValueWithWarning(int value)
    {
        // An unchanged number needs no question, and passing it on redraws the label after
        // SetDisabled has put a text there.
        if (value == m_Value || value < m_WarningValue)
        {
            ChangeValue(value);
        }
        else
        {
            ShowWarning(value);
        }
    }

    /// <summary>
    /// Cancelling sets the stored number again, which brings a dragged handle back.
    /// </summary>
    void ShowWarning(int value) =>
        ZVCPopupOKCancel.OpenOKCancelBox(m_WarningTilte, m_WarningDesc, () => ChangeValue(value), () => ChangeValue(m_Value));

    void OnValueChangedSlider(float value)
    {
        if (!isDisabled && (int)value != m_Value)
        {
            ChangeValueWithWarning((int)value);
        }
    }

    void OnClickButton(ButtonType buttonType)
    {
        SetDisabled(false);
        // Plus is capped here because the default threshold is max + 1: at 100 of 100 an uncapped
        // step would give 101 and open the question. Minus may fall below m_Min, as ChangeValue
        // clamps it. Change wraps from m_Max to m_Min.
        ChangeValueWithWarning(
            buttonType switch
            {
                ButtonType.Plus => Math.Min(m_Value + 1, m_Max),
                ButtonType.Minus => m_Value - 1,
                _ => m_Value < m_Max ? m_Value + 1 : m_Min,
            }
        );
    }
}
