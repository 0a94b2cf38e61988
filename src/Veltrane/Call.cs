namespace Veltrane;

/// <summary>By which a game that is started once more asks the one that runs to show itself: a file that the latter takes away.</summary>
sealed class Call(string folder)
{
    readonly string file = Path.Combine(folder, "called");

    bool isMade;

    /// <summary>Calls when first asked.</summary>
    public bool IsHeard()
    {
        if (isMade)
        {
            return !File.Exists(file);
        }

        File.WriteAllText(file, "");
        isMade = true;
        return false;
    }

    /// <summary>True once for each call.</summary>
    public bool Hear()
    {
        try
        {
            if (File.Exists(file))
            {
                File.Delete(file);
                return true;
            }
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            // The caller has it still open.
        }

        return false;
    }
}
