using static Veltrane.Client.ZVCASUIUnitIllust;

namespace Veltrane.Client;

/// <summary>
/// Those who have fought stand on the quay below the pages. A page that needs the room sends them away, and they come back after it.
/// </summary>
public sealed class ResultSquad : Component
{
    const float SecondsToFade = 0.25f;
    const float SecondsBetween = 0.06f;

    const float LeastSize = 0.84f;
    const float MostSize = 1.8f;

    /// <summary>With a weapon held out.</summary>
    const float FigureWidth = 160;
    const float GrowthPerSecond = 8;

    static readonly eAnimation[] WinnersMove = [eAnimation.SD_WIN, eAnimation.UNIT_LAUGH, eAnimation.UNIT_PRIDE];

    /// <summary>Weapons are held low in these, or leant on.</summary>
    static readonly eAnimation[] LosersMove = [eAnimation.UNIT_TIRED, eAnimation.UNIT_DESPAIR, eAnimation.UNIT_HURT];
    static readonly eAnimation[] OthersMove = [eAnimation.UNIT_TIRED, eAnimation.UNIT_HURT];

    readonly Queue<ZVMUnitData> coming = new();
    eAnimation[] moods = [];
    float wait;
    int standing;
    float most;
    float middle;

    public OpacityGroup m_Group = null!;
    public Image m_imgQuay = null!;

    /// <summary>Grows around the feet.</summary>
    public SceneObject m_objRow = null!;

    /// <summary>From the middle outwards, so that a small squad stands together.</summary>
    public List<StandingFigure> m_lstPlace = [];

    public float m_fWidth = 960;

    /// <summary>From their feet to the top of the longest raised arm in the far row.</summary>
    public float m_fHeight = 340;

    /// <summary>From their feet to the bottom of the pages.</summary>
    public float m_fBelowPages = 60;

    /// <param name="hasWon">None where nothing has been decided.</param>
    public void Show(IEnumerable<ZVMUnitData> squad, bool? hasWon)
    {
        Leave();
        // They take turns, so that not all do the same.
        (moods, m_imgQuay.Color) = hasWon switch
        {
            true => (WinnersMove, Color.White),
            false => (LosersMove, Palette.Muted),
            _ => (OthersMove, Palette.Muted),
        };
        foreach (var unit in squad.Take(m_lstPlace.Count))
        {
            coming.Enqueue(unit);
        }

        var places = m_lstPlace.Take(Math.Max(coming.Count, 1)).Select(static place => place.Object.AnchoredPosition.X).ToList();
        middle = (places.Min() + places.Max()) / 2;
        most = Math.Min(MostSize, m_fWidth / (places.Max() - places.Min() + FigureWidth));
        Object.SetActive(coming.Count > 0);
    }

    public void Leave()
    {
        m_lstPlace.ForEach(static place => place.Show(figure: null));
        coming.Clear();
        (standing, wait, m_Group.Alpha) = (0, 0, 0);
        Object.Hide();
    }

    /// <summary>Has to be told in every frame how much the pages leave free.</summary>
    public void StandIn(float room)
    {
        var size = Math.Min((room + m_fBelowPages) / m_fHeight, most);
        var hasRoom = size >= LeastSize;
        size = Math.Max(size, LeastSize);
        var now = m_Group.Alpha > 0 ? m_objRow.LocalScale.X : size;
        now = float.Lerp(now, size, Math.Min(GrowthPerSecond * Time.Delta, 1));
        m_objRow.LocalScale = new(now);
        m_objRow.AnchoredPosition = m_objRow.AnchoredPosition with { X = -middle * now };
        m_Group.Alpha += Time.Delta / SecondsToFade * (hasRoom ? 1 : -1);
        wait -= Time.Delta;
        // One in a frame at most: their pictures may have to be loaded.
        if (hasRoom && wait <= 0 && coming.TryDequeue(out var unit))
        {
            wait = SecondsBetween;
            var place = m_lstPlace[standing];
            if (ReferenceEquals(moods, WinnersMove))
            {
                // Nobody cheers with a rifle in the neighbour's face.
                var look = ZVCOfficeCharacter.FigureOf(unit.m_UnitID, unit.m_SkinID);
                place.Show(ZVCResourceUtility.OpenSpineSD(look.m_BundleName, look.m_AssetName) ?? ZVCResourceUtility.OpenSpineSD(unit));
            }
            else
            {
                place.Show(unit);
            }

            place.PlayFromAnywhere(moods[standing++ % moods.Length]);
        }
    }
}
