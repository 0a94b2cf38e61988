using System.Collections;
using System.Numerics;
using static Veltrane.Client.ZVCASUIUnitIllust;

namespace Veltrane.Client;

/// <summary>A city's leader, who strolls about the quay, and works while a mission is under way.</summary>
public sealed class CityLeaderWalk : Component
{
    const int LongestRest = 3;

    Routine? strolling;
    (int UnitID, int SkinID) shown;

    /// <summary>Stands with its feet at the lower left corner of the range, plus its position.</summary>
    public StandingFigure m_rtSDRoot = null!;
    public SceneObject m_rtSDMoveRange = null!;

    /// <summary>Units a second.</summary>
    public float MoveSpeed = 50;

    Vector2 Range => m_rtSDMoveRange.Size;

    /// <summary>Somebody who is there already goes on from where they are.</summary>
    public void Show(ZVMUnitData? leader, bool isWorking)
    {
        var wanted = (leader?.m_UnitID ?? 0, leader?.m_SkinID ?? 0);
        if (wanted != shown)
        {
            shown = wanted;
            m_rtSDRoot.Show(leader);
            ResetSDPosition();
        }

        strolling?.Stop();
        strolling = null;
        if (leader is null)
        {
            return;
        }

        if (isWorking)
        {
            ResetSDPosition();
            m_rtSDRoot.Play(eAnimation.SD_WORKING);
        }
        else
        {
            strolling = StartRoutine(Stroll());
        }
    }

    public void Leave()
    {
        strolling?.Stop();
        strolling = null;
        m_rtSDRoot.Leave();
        shown = default;
    }

    /// <summary>What covers the city ends a stroll.</summary>
    protected override void OnActivated() => strolling = strolling is null ? null : StartRoutine(Stroll());

    /// <summary>Puts the figure at the back of its range, in the middle.</summary>
    void ResetSDPosition()
    {
        m_rtSDRoot.Object.AnchoredPosition = Range * new Vector2(0.5f, 1);
        Face(left: false);
    }

    IEnumerator Stroll()
    {
        while (true)
        {
            m_rtSDRoot.Play(eAnimation.SD_IDLE);
            yield return Wait.Seconds(ZVMRandom.Range(1, LongestRest + 1));
            var start = m_rtSDRoot.Object.AnchoredPosition;
            var target = new Vector2(ZVMRandom.Range(0, Range.X), ZVMRandom.Range(0, Range.Y));
            Face(left: target.X < start.X);
            m_rtSDRoot.Play(eAnimation.SD_WALK);
            var way = Vector2.Distance(start, target);
            for (var gone = 0f; gone < way; gone += MoveSpeed * Time.Delta)
            {
                m_rtSDRoot.Object.AnchoredPosition = Vector2.Lerp(start, target, gone / way);
                yield return Wait.NextFrame;
            }
        }
    }

    void Face(bool left) => m_rtSDRoot.Object.LocalAngles = new Vector3(0, left ? 180 : 0, 0);
}
