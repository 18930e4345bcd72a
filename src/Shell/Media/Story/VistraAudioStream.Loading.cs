namespace Pao.Shell.Media;

public sealed partial class VistraAudioStream
{
    const string SavedId = "PAO-sagan-id", NothingSaved = "empty";

    /// <summary>In seconds: so much must be there before it begins, and so long it waits for more.</summary>
    const int EnoughToPlay = 5, TimeOut = 10;

    /// <summary>In bytes, three quarters of an hour; and in seconds, for it may come as slowly as it is told.</summary>
    const int LongestStory = 64 << 20, LongestDownload = 3600;

    WebRequest? webRequest;
    float expectedLength;

    /// <summary>Known when all of the story has come; 0 when it was none.</summary>
    internal float? wholeLength;

    bool latestEpisodeIsSaved, savedFileExists, isWaitingForMore;

    static string SavedFile => DataFolder.File("PAO-sagan.mp3");

    /// <summary>An error page or half a story doesn't count.</summary>
    bool audioDownloaded => webRequest is { IsDone: true, Failed: false, Status: 200 };

    uint BytesPerSecond => (uint.Parse(_validBitrates[0]) >> 3) * 1000;

    IEnumerator<Wait> GetMediaUrl()
    {
        yield return Wait.For(GetLatestEpisodeID(NewestEpisode));
        if (_media_id != "") yield return Wait.For(DecryptMediaURL(Playouts));
    }

    IEnumerator<Wait> GetMediaUrlAndPlay()
    {
        Log.Info("Url is missing, trying to fetch it again");
        ShowButtons(buffering: true);
        yield return Wait.For(GetMediaUrl());
        if (_decURL is not null)
        {
            Log.Info("Yay! Now we have an url");
            CheckForSavedEpisode();
            OnPlayButtonPressed();
        }
        else
        {
            Log.Info("Oops, didn't manange to fetch url for downloading PAO-sagan");
            GiveUp();
        }
    }

    void CheckForSavedEpisode()
    {
        string saved = Preferences.GetString(SavedId, NothingSaved);
        savedFileExists = saved != NothingSaved;
        latestEpisodeIsSaved = savedFileExists && saved == _media_id;
    }

    IEnumerator<Wait> LoadAudio()
    {
        Log.Info("Loading audio from: " + SavedFile);
        ShowButtons(buffering: true);
        WebRequest file = Web.Read(SavedFile, LongestStory);
        yield return Wait.For(file);
        yield return Wait.For(Measure(file));
        if (wholeLength > 0) yield return Wait.For(Open(file, "Loaded clip"));
        if (storySource.Clip is not null)
        {
            Log.Info("*** Loading file completed ***");
            BeginToTell();
        }
        else
        {
            Log.Warning("Error reading from file: " + (file.Error ?? "it holds no story"));
            Preferences.SetString(SavedId, NothingSaved);
            latestEpisodeIsSaved = savedFileExists = false;
            OnPlayButtonPressed();
        }
    }

    IEnumerator<Wait> StreamAudio()
    {
        Log.Info("Started audio download from Vistra");
        webRequest = Web.Get(_decURL!, longest: LongestDownload, largest: LongestStory);
        wholeLength = null;
        Animator.Set("Playing", true);
        return FollowStream();
    }

    /// <summary>
    /// Begins when enough is there, waits when the network is slower than the story, and gives up when nothing more comes.
    /// </summary>
    IEnumerator<Wait> FollowStream()
    {
        WebRequest request = webRequest!;
        float starved = 0;
        while (true)
        {
            if (audioDownloaded && wholeLength is null) yield return Wait.For(Measure(request));
            if (wholeLength == 0) break;
            int buffered = GetBufferedTime(request.BytesReceived);
            if (audioDownloaded || buffered > EnoughToPlay)
            {
                if (storySource.Clip is null)
                {
                    yield return Wait.For(Open(request, "Streaming Clip"));
                    if (storySource.Clip is null) break;
                    Log.Info("Starting audio playback of streaming clip");
                    BeginToTell();
                }
                else if (isWaitingForMore) UnPauseAudio();
                isWaitingForMore = false;
                starved = 0;
            }
            else if (buffered <= 0 || HasHeardAllThatCame())
            {
                PauseAudio();
                Platform.StayAwake(this); // The child waits, too.
                isWaitingForMore = true;
                starved += Time.Delta;
                ShowButtons(buffering: true);
            }
            if (wholeLength is not null)
            {
                Log.Info("Download complete, exiting stream loop");
                yield break;
            }
            bool isOver = storySource.Clip is not { } clip || clip.IsComplete && HasHeardAllThatCame();
            bool isLost = request.IsDone && !audioDownloaded && (isOver || buffered <= 0);
            if (isLost || starved >= TimeOut) break;
            yield return Wait.Frame;
        }
        FailToStream();
    }

    /// <summary>Decoding needs some more than what is heard.</summary>
    bool HasHeardAllThatCame() => storySource.Clip is { } clip && clip.Length - told < 0.1f;

    IEnumerator<Wait> Measure(WebRequest story)
    {
        Task<float> measuring = Task.Run(() => LengthOf(story.Bytes));
        yield return Wait.Until(() => measuring.IsCompleted);
        wholeLength = measuring.Result;
    }

    /// <summary>In noise and other files a decoder finds a moment of sound here and there. That is no story.</summary>
    float LengthOf(byte[] story)
    {
        float length = Clip.MeasureMp3(story);
        return length * BytesPerSecond > story.Length / 2 ? length : 0;
    }

    /// <summary>Puts a story on as soon as its beginning is there, if it is one.</summary>
    IEnumerator<Wait> Open(WebRequest source, string name)
    {
        Clip clip = Clip.DecodeWhilePlaying(source.OpenStream, name + ".mp3");
        expectedLength = (float)source.BytesExpected / BytesPerSecond;
        while (clip is { Frames: 0, IsComplete: false }) yield return Wait.Frame;
        if (!clip.IsEmpty) storySource.Clip = clip;
    }

    void FailToStream()
    {
        Log.Warning($"{webRequest?.Error} - Should see error panel.");
        OnStopButtonPressed();
        ParentsPanelController panel = ParentsPanelController.instance!;
        panel.SetActive(ParentsPanelController.PanelSize.small, panel.defaultIconNoInternet, panel.defaultIllustration, NoNetwork);
    }

    /// <summary>Whole seconds that have come but not been heard.</summary>
    int GetBufferedTime(long downloadedBytes)
    {
        long heard = BytesPerSecond * (long)MathF.Round(told);
        return (int)((downloadedBytes - heard) / BytesPerSecond);
    }

    void SaveAudioToFile(WebRequest request)
    {
        try
        {
            Log.Info("Saving audio to file: " + SavedFile);
            SafeFile.Write(SavedFile, request.Bytes);
            Preferences.SetString(SavedId, _media_id);
            latestEpisodeIsSaved = savedFileExists = true;
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            Log.Error("Error while saving PAO-sagan to file: " + e.Message);
            latestEpisodeIsSaved = false;
        }
    }
}
