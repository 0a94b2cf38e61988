/*
 * Holds one digit, changed by two buttons or by code. Both go through SetNumber, which wraps the
 * value, redraws it and tells the callback if asked to. Init gives the sprites and the callback
 * and binds the buttons, but draws nothing.
 */
namespace Veltrane.Client;

/// <summary>One digit that goes round from 9 to 0.</summary>
public sealed class ZVCUINumberController : Component
{
    public delegate void OnChangeNumber(int changedNumber);

    const int LargestDigit = 9;

    int number;
    OnChangeNumber? dOnChangeNumber;
    IReadOnlyList<Sprite>? m_lstNumberSprite;

    public ZVCUIComStateButton m_cbtnUp = null!;
    public ZVCUIComStateButton m_cbtnDown = null!;
    public Image? m_imgNumber;
    public Label? m_lbNumber;

    [NotInLayout]
    public int Number
    {
        get => number;
        set => SetNumber(value, bInvokeCallback: true);
    }

    public void Init(IReadOnlyList<Sprite>? lstNumberSprite, OnChangeNumber? onChangeNumber)
    {
        (m_lstNumberSprite, dOnChangeNumber) = (lstNumberSprite, onChangeNumber);
        ZVCUtil.SetBindFunction(m_cbtnUp, () => Number++);
        ZVCUtil.SetBindFunction(m_cbtnDown, () => Number--);
    }

    public void SetNumber(int value, bool bInvokeCallback)
    {
        // Wraps to the other end rather than by remainder: 10 and 15 both become 0, and -1 becomes
        // 9.
        value =
            value > LargestDigit ? 0
            : value < 0 ? LargestDigit
            : value;
        // Compared after wrapping. The digit starts as 0, so setting 0 first neither draws nor
        // calls back.
        if (value == number)
        {
            return;
        }

        // Stored before the callback, which can therefore read the new Number.
        number = value;
        if (m_lstNumberSprite is not null)
        {
            ZVCUtil.SetImageSprite(m_imgNumber, m_lstNumberSprite.ElementAtOrDefault(value));
        }

        ZVCUtil.SetLabelText(m_lbNumber, $"{value}");
        if (bInvokeCallback)
        {
            dOnChangeNumber?.Invoke(value);
        }
    }
}
