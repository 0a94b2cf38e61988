using System.Numerics;

namespace Veltrane.Engine;

/// <summary>Plays a film: an animated WebP file, with an Ogg track where it has sound. It follows the unscaled clock.</summary>
public sealed class VideoPlayer : Component
{
    Film? film;
    string preparedFile = "";
    AudioSource? speaker;
    double position;

    /// <summary>The path of the pictures.</summary>
    public string File { get; set; } = "";

    /// <summary>The path of the sound; empty for a silent film.</summary>
    public string Track { get; set; } = "";

    public bool Loop { get; set; }

    /// <summary>0 pauses. The sound's pitch goes with it.</summary>
    public float Speed
    {
        get;
        set
        {
            if (field != value)
            {
                field = Math.Max(value, 0);
                StartSound();
            }
        }
    } = 1;

    public float Volume { get; set; } = 1;

    /// <summary>The film's opacity where a camera shows it.</summary>
    public float Alpha { get; set; } = 1;

    /// <summary>The camera whose view the film fills; without one, somebody else shows <see cref="Picture"/>.</summary>
    public Camera? Target
    {
        get;
        set
        {
            field?.Video = null;
            field = value;
            field?.Video = this;
        }
    }

    /// <summary>Over all that the camera sees, not behind it.</summary>
    public bool IsInFront { get; set; }

    /// <summary>The last frame stays when the film is over, until it is stopped.</summary>
    public Texture? Picture => HasBegun ? film?.Picture : null;

    public bool IsPrepared => film is not null && preparedFile == File;

    public bool IsPlaying { get; private set; }

    /// <summary>The file is missing or damaged, at its start or further on.</summary>
    public bool HasFailed { get; private set; }

    bool HasBegun { get; set; }

    public void Prepare()
    {
        if (!IsPrepared)
        {
            Stop();
            (film, preparedFile) = (Read(File) is { } pictures ? Film.Open(pictures) : null, File);
            if (film is null)
            {
                Fail();
            }
        }
    }

    /// <summary>From the start.</summary>
    public void Play()
    {
        Prepare();
        if (film is not null)
        {
            (IsPlaying, HasBegun, position) = (true, true, 0);
            film.Rewind();
            film.Show(0);
            StartSound();
        }
    }

    public void Stop()
    {
        film?.Dispose();
        speaker?.Stop();
        (film, IsPlaying, HasBegun, HasFailed) = (null, false, false, false);
    }

    /// <summary>The part of the picture that fills an area of this size; what overflows is cut off.</summary>
    public Rect PartFor(Vector2 size)
    {
        var wider = Picture is { } picture && size is { X: > 0, Y: > 0 } ? picture.Width * size.Y / (picture.Height * size.X) : 1;
        var (width, height) = (Math.Min(1, 1 / wider), Math.Min(1, wider));
        return new Rect((1 - width) / 2, (1 - height) / 2, width, height);
    }

    protected override void OnFrame()
    {
        if (!IsPlaying || film is null)
        {
            return;
        }

        speaker?.Volume = Volume;
        position += Time.UnscaledDelta * Speed;
        if (position >= film.Length && Loop)
        {
            position %= film.Length;
            film.Rewind();
            SeekSound();
        }

        IsPlaying = position < film.Length;
        if (!film.Show(position))
        {
            Stop();
            Fail();
        }
    }

    protected override void OnDeactivated() => Stop();

    static byte[]? Read(string path)
    {
        try
        {
            return path.Length > 0 ? System.IO.File.ReadAllBytes(path) : null;
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException)
        {
            return null;
        }
    }

    void Fail()
    {
        HasFailed = true;
        EngineLog.Warning($"The film '{File}' is missing or damaged");
    }

    void StartSound()
    {
        speaker?.Clip = null;
        if (IsPlaying && Speed > 0 && Read(Track) is { } sound)
        {
            speaker ??= Object.AddComponent<AudioSource>();
            speaker.Clip = AudioReader.ReadOgg(new AssetFile("", Path.GetFileName(Track), Track, sound), Speed);
            SeekSound();
        }
    }

    void SeekSound()
    {
        if (speaker is { Clip: not null })
        {
            (speaker.Volume, speaker.Position) = (Volume, (float)(position / Speed));
            speaker.Play();
        }
    }
}
