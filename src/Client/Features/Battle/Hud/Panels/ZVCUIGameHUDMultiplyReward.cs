namespace Veltrane.Client;

/// <summary>Says how many times over this battle pays.</summary>
public sealed class ZVCUIGameHUDMultiplyReward : Component
{
    public Label m_txt = null!;

    public void SetMultiply(int multiply)
    {
        if (multiply > 1)
        {
            m_txt.Text = string.Format(ZVCUtilString.GET_MULTIPLY_REWARD_ONE_PARAM, multiply);
        }
    }
}
