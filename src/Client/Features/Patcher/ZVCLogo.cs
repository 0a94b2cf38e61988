/*
 * Shows the logo panels of the publisher's edition one after another. Init hides the panels so
 * that none is seen before its turn; DisplayLogo then takes the list from LogosOfEdition and has
 * ProcessLogo show, hold and hide each of them. Panels that the scene leaves out are null and are
 * passed over.
 */
using System.Collections;
using System.Numerics;
using static Veltrane.Client.ZVCPublisherModule.ePublisherType;

namespace Veltrane.Client;

/// <summary>The logos at the start, once in each run of the program. The edition decides which.</summary>
public sealed class ZVCLogo : Component
{
    const float GradeTime = 3;

    public SceneObject? m_NPUF_MORLENLOGO;
    public SceneObject? m_NPUF_LOGO_Panel;
    public SceneObject? m_NPUF_TARNWICK_LOGO_Panel;
    public SceneObject? m_NPUF_PIRREK_LOGO_Panel;
    public SceneObject? m_NPUF_PIRREK_LOGO3_Panel;

    /// <summary>For which ages the game is.</summary>
    public SceneObject? m_NPUF_MORLEN_PC_GAME_GRADE_Panel;
    public float m_fLogoTime = 1.5f;

    /// <summary>
    /// Static, so it outlasts the component: a second visit to the scene shows no logos.
    /// </summary>
    public static bool s_bLogoPlayed { get; private set; }

    public void Init()
    {
        foreach (
            var logo in (SceneObject?[])
                [
                    m_NPUF_MORLENLOGO,
                    m_NPUF_LOGO_Panel,
                    m_NPUF_TARNWICK_LOGO_Panel,
                    m_NPUF_PIRREK_LOGO_Panel,
                    m_NPUF_PIRREK_LOGO3_Panel,
                    m_NPUF_MORLEN_PC_GAME_GRADE_Panel,
                ]
        )
        {
            logo?.Hide();
        }
    }

    public IEnumerator DisplayLogo()
    {
        if (s_bLogoPlayed)
        {
            yield break;
        }

        foreach (var logo in StartOptions.Current.IsUnattended ? [] : LogosOfEdition())
        {
            yield return ProcessLogo(logo, ReferenceEquals(logo, m_NPUF_MORLEN_PC_GAME_GRADE_Panel) ? GradeTime : -1);
        }

        // Set after the last logo, so a display that is broken off counts as not played. An
        // unattended run gets here with an empty list and sets it too.
        s_bLogoPlayed = true;
    }

    /// <param name="fSpecialLogoTime">In seconds; -1 for as long as all others.</param>
    public IEnumerator ProcessLogo(SceneObject? obj, float fSpecialLogoTime)
    {
        if (obj is null)
        {
            yield break;
        }

        obj.Show();
        obj.LocalPosition = Vector3.Zero;
        // The grade panel passes 3 and stays for three seconds; -1 falls back to m_fLogoTime,
        // which is 1.5 unless the scene sets another value.
        yield return Wait.Seconds(fSpecialLogoTime == -1 ? m_fLogoTime : fSpecialLogoTime);
        obj.Hide();
        if (ZVCPublisherModule.PublisherType == Pirrek)
        {
            obj.Destroy();
        }
    }

    /// <summary>
    /// The order of the arms decides: the SEA edition on iOS is caught by the first Pirrek arm and
    /// shows one panel, while the other Pirrek editions on iOS show none.
    /// </summary>
    SceneObject?[] LogosOfEdition() =>
        ZVCPublisherModule.PublisherType switch
        {
            MorlenPC => [m_NPUF_MORLENLOGO, m_NPUF_LOGO_Panel, m_NPUF_MORLEN_PC_GAME_GRADE_Panel],
            TL_Gamebase or STEAM => [m_NPUF_LOGO_Panel],
            Pirrek when ZVCDefineManager.DEFINE_PIRREK_SEA => ZVCDefineManager.DEFINE_IOS
                ? [m_NPUF_LOGO_Panel]
                : [m_NPUF_PIRREK_LOGO_Panel, m_NPUF_LOGO_Panel],
            Pirrek when ZVCDefineManager.DEFINE_IOS => [],
            Pirrek => [ZVCDefineManager.DEFINE_PIRREK_CHN ? m_NPUF_PIRREK_LOGO3_Panel : m_NPUF_TARNWICK_LOGO_Panel],
            _ => [m_NPUF_MORLENLOGO, m_NPUF_LOGO_Panel],
        };
}
