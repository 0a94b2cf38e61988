using System.Numerics;
using static Veltrane.Client.ZVCASUIUnitIllust;

namespace Veltrane.Client;

/// <summary>A place where one small figure stands, which the pool lends. It is hidden while nobody is there.</summary>
public sealed class StandingFigure : Component
{
    /// <summary>Where the figure goes: turned and moved without its surroundings.</summary>
    public float m_fScale = 1;

    public ZVCASUIUnitIllust? Figure { get; private set; }

    static ZVMObjectPool? Pool => ZVCScenManager.GetScenManager()?.GetObjectPool();

    /// <returns>Whether anybody stands there now.</returns>
    public bool Show(ZVMUnitData? unit)
    {
        var figure = unit is null ? null : ZVCResourceUtility.OpenSpineSD(unit);
        if (unit is not null && figure is null)
        {
            Log.Error($"spine SD data not found from unitID : {unit.m_UnitID}");
        }

        return Show(figure);
    }

    public bool Show(ZVCASUIUnitIllust? figure)
    {
        Leave();
        Figure = figure;
        Object.SetActive(figure is not null);
        figure?.SetParent(Object, worldPositionStays: false);
        figure?.SetAnchoredPosition(Vector2.Zero);
        figure?.GetRectTransform()?.LocalScale = new Vector3(m_fScale);
        return figure is not null;
    }

    public void Play(eAnimation movement, bool loop = true, float start = 0) =>
        Figure?.SetAnimation(movement, loop, 0, bForceRestart: true, start, bReturnDefault: true);

    /// <summary>Starts somewhere within the movement, so that several figures do not move in step.</summary>
    public void PlayFromAnywhere(eAnimation movement) => Play(movement, start: ZVMRandom.Range(0, Figure?.GetAnimationTime(movement) ?? 0));

    /// <summary>Gives the figure back to the pool.</summary>
    public void Leave()
    {
        Pool?.CloseObj(Figure);
        Figure = null;
    }

    protected override void OnDestroyed() => Leave();
}
