namespace Veltrane.Client;

/// <summary>What a squad on its way has left: its supplies, and its ship's hit points on a bar of three parts.</summary>
public sealed class SquadCondition : Component
{
    /// <summary>Where the bar's parts begin and end.</summary>
    static readonly float[] Bounds = [0, 0.3f, 0.6f, 1];

    public List<SceneObject> m_lstSupply = [];
    public List<Image> m_lstHealth = [];

    /// <summary>Shows the full supply of a squad that has not set out yet.</summary>
    public void ShowFull() => Show(m_lstSupply.Count, 1, 1);

    public void Show(int supply, float hp, float hpMax)
    {
        foreach (var (i, pip) in m_lstSupply.Index())
        {
            pip.SetActive(i < supply);
        }

        var ratio = hpMax > 0 ? hp / hpMax : 1;
        foreach (var (i, part) in m_lstHealth.Index())
        {
            part.FillAmount = Math.Clamp((ratio - Bounds[i]) / (Bounds[i + 1] - Bounds[i]), 0, 1);
        }
    }
}
