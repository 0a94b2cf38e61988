/*
 * Keeps one list of reusable scene objects for each kind of landing point. An object's place in
 * its list equals the point's number in the map, and that number is what a click hands on.
 * PreProcessSpawnPoint has to fill the lists before points can be shown or animated.
 */
namespace Veltrane.Client;

// The landing points, numbered within their kind.
public sealed partial class ZVCWarfareGame
{
    readonly List<ZVCWarfareGamePoint> m_listDivePoint = [];
    readonly List<ZVCWarfareGamePoint> m_listAssultPoint = [];

    /// <returns>Whether the tile has a point of that kind at all.</returns>
    bool SetActiveDivePoint(int tileIndex, bool bSet) =>
        SetActive(m_listDivePoint, Rules?.MapTemplet?.GetDivePointIndex(tileIndex) ?? -1, bSet);

    /// <inheritdoc cref="SetActiveDivePoint"/>
    bool SetActiveAssultPoint(int tileIndex, bool bSet) =>
        SetActive(m_listAssultPoint, Rules?.MapTemplet?.GetAssultPointIndex(tileIndex) ?? -1, bSet);

    void PreProcessSpawnPoint(ZVMWarfareMapTemplet map)
    {
        Make(m_listDivePoint, "NUM_WARFARE_DIVE_POINT", map.GetDivePointTileCount(), map.GetDivePointTileIndex, OnClickDivePoint);
        Make(
            m_listAssultPoint,
            "NUM_WARFARE_ASSULT_POINT",
            map.GetSpawnPointCountByType(ZVM_WARFARE_SPAWN_POINT_TYPE.NWSPT_ASSAULT),
            map.GetAssultPointTileIndex,
            OnClickAssultPoint
        );
    }

    void AnimateSpawnPoint(int tileIndex, float delay)
    {
        var (dive, assault) = (
            Rules?.MapTemplet?.GetDivePointIndex(tileIndex) ?? -1,
            Rules?.MapTemplet?.GetAssultPointIndex(tileIndex) ?? -1
        );
        // ElementAtOrDefault gives null for -1, so a tile without a point does nothing. A dive
        // point goes before an assault point.
        if ((m_listDivePoint.ElementAtOrDefault(dive) ?? m_listAssultPoint.ElementAtOrDefault(assault))?.Object is { } point)
        {
            // An earlier tween would otherwise go on changing the scale that is reset here.
            Tweens.Stop(point);
            point.LocalScale = new(1, 0, 1);
            point.TweenScale(1, 0.3f).Eased(Ease.OutBack, 2.5f).After(delay);
        }
    }

    static bool SetActive(List<ZVCWarfareGamePoint> points, int number, bool isShown)
    {
        points.ElementAtOrDefault(number)?.Object.SetActive(isShown);
        // The answer comes from the map's numbering and not from whether an object was made.
        return number >= 0;
    }

    void Make(List<ZVCWarfareGamePoint> points, string asset, int count, Func<int, int> tileOf, Action<int> onClick)
    {
        while (points.Count < count && ZVCWarfareGamePoint.GetNewInstance(asset, m_NUM_WARFARE_DIVE_POINT) is { } made)
        {
            points.Add(made);
        }

        // All are hidden first. With 5 objects and a count of 3, numbers 0 to 2 get a position and
        // a handler, while 3 and 4 stay hidden for a larger map.
        foreach (var (number, point) in points.Index())
        {
            point.Object.Hide();
            if (number < count)
            {
                point.Set(PositionOf(tileOf(number)), () => onClick(number));
            }
        }
    }
}
