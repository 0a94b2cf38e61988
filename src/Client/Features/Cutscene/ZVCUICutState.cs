namespace Veltrane.Client;

/// <summary>What the player knows of the cut that is on. Every cut begins with a new one.</summary>
sealed class ZVCUICutState
{
    public bool m_bTitle;
    public bool m_bFading;
    public bool m_bTalk;
    public bool m_bWaitClick;

    /// <summary>Seconds from the moment the cut is finished to the next one, where no click is awaited.</summary>
    public float m_fWaitTime;

    /// <summary>The part of that time which is for reading in auto mode.</summary>
    public float m_fAddWaitTimeForAuto;
    public float m_fElapsedTimeWithoutAutoCalc;
    public string m_EndBGMFileName = "";
    public ZVC_CUTSCEN_SOUND_CONTROL m_EndFXSoundControl;
    public string m_EndFXSoundName = "";
    public int m_VoiceUID;
    public bool m_bPlayVideo;
    public bool isVideoOver;
    public bool m_bMovieSkipEnable = true;
    public bool m_bWaitSelection;
    public List<(string Mark, string Label)> m_lstSelectionMark = [];
}
