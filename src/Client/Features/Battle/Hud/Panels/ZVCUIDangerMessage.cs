/*
 * Takes a warning through intro, loop and outro animations. Play starts the intro, OnFrame goes on
 * to the loop and starts the sound with it, and Stop leads to the outro, after which OnFrame hides
 * the object. m_soundUID holds the looping sound, which goes on until Clear stops it, so Play,
 * Stop and deactivation all call Clear.
 */
namespace Veltrane.Client;

/// <summary>A warning that slides in, and pulses and sounds until it is stopped.</summary>
public sealed class ZVCUIDangerMessage : Component
{
    const string ANI_INTRO = "AB_FX_UI_DANGER_MESSAGE_INTRO";
    const string ANI_LOOP = "AB_FX_UI_DANGER_MESSAGE_LOOP";
    const string ANI_OUTRO = "AB_FX_UI_DANGER_MESSAGE_OUTRO";
    const string SOUND_NAME = "FX_UI_DUNGEON_NO_UNIT_WARNING";

    int m_soundUID;

    public Animator m_animator = null!;
    public Label m_message = null!;

    public void Play(string message)
    {
        Clear();
        m_message.Text = message;
        Object.Show();
        m_animator.Play(ANI_INTRO);
    }

    /// <summary>May be called in every frame.</summary>
    public void Stop()
    {
        if (!Object.IsActive)
        {
            Object.Hide();
        }
        else if (!m_animator.Current.IsName(ANI_OUTRO))
        {
            // Once the outro is the current animation this branch is passed over, so repeated
            // calls do not start it again.
            Clear();
            m_animator.Play(ANI_OUTRO);
        }
    }

    public void Clear()
    {
        if (m_soundUID > 0)
        {
            ZVCSoundManager.StopSound(m_soundUID);
            // Zero means that no sound is running, which makes a second Clear harmless.
            m_soundUID = 0;
        }
    }

    protected override void OnDeactivated() => Clear();

    protected override void OnFrame()
    {
        switch (m_animator.Current)
        {
            case { HasEnded: true, Name: ANI_INTRO }:
                m_animator.Play(ANI_LOOP);
                m_soundUID = ZVCSoundManager.PlaySound(SOUND_NAME, 1, 0, 0, bLoop: true);
                break;
            case { HasEnded: true, Name: ANI_OUTRO }:
                Object.Hide();
                break;
        }
    }
}
