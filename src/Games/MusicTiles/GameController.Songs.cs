namespace Pao.Games.MusicTiles;

public sealed partial class GameController
{
    static readonly float[] tileLanesXPos = [-5.5f, -2.75f, 0];

    /// <summary>Empties the stage for another song, whatever is going on.</summary>
    public void SwitchSong(SongSwitcher songBtn)
    {
        SetButtonSelected(songBtn);
        CancelCalls();
        StopAllRoutines();
        introSound.Stop();
        ClearTiles();
        song = songBtn.GetSong();
        ResetDancer();
        ClearStage();
        PrepareSong();
    }

    public void SetButtonSelected(SongSwitcher songBtn)
    {
        foreach (SongSwitcher button in songBtns) button.HideFrame();
        songBtn.ShowFrame();
    }

    public void ClearTiles()
    {
        foreach (GameObject tile in tileHolder.Children) tile.Destroy();
        songTiles.Clear();
        ResetVars();
    }

    public void CreateSong()
    {
        songTiles.Clear();
        if (song.beatsPerClip.Count != song.audioClips.Count || song.lanesPerClip.Count != song.audioClips.Count)
            Log.Error("Check Song parameters, list lengths do not match!");
        for (int i = 0; i < song.audioClips.Count; i++) songTiles.Add(MakeTile(i));
        (beatsPerMinute, beatsPerBar) = (song.beatsPerMinute, song.beatsPerBar);
    }

    /// <param name="sPos">From -1, half as fast as the song is meant, to 1, half as fast again.</param>
    public void UpdateSpeed(float sPos)
    {
        sliderPosition = sPos;
        beatsPerMinute = (int)MathF.Round((sPos * 0.5f + 1) * song.beatsPerMinute);
        scrollSpeed = CalculateScrollSpeed();
        tileAudioMixer[MasterPitch] = (float)(beatsPerMinute - song.beatsPerMinute) / song.beatsPerMinute + 1;
        foreach (DancerController dancer in dancers) dancer.UpdateTempo(beatsPerMinute);
    }

    public float CalculateScrollSpeed() =>
        songTiles.Count == 0 ? 0 : (songTiles[0].GetHeight() + margin) / (songTiles[0].GetBeats() * 60f / beatsPerMinute);

    /// <summary>The first time a song is wanted, its recording has to be read.</summary>
    void PrepareSong()
    {
        loadingAnimation.IsActive = true;
        SongAsseto wanted = song;
        Background.Run(wanted.GetReady, ready =>
        {
            if (this != null && song == ready && songTiles.Count == 0) ShowSong();
        });
    }

    void ShowSong()
    {
        ResetVars();
        CreateSong();
        loadingAnimation.IsActive = false;
        startButton.IsActive = true;
        tweenInButton(startButton, StartShown);
        for (int i = 0; i < dancers.Count; i++) dancers[i].InitializeVars(beatsPerBar, beatsPerMinute, $"dancer_{i + 1}");
        UpdateSpeed(sliderPosition);
    }

    MusicTile MakeTile(int index)
    {
        GameObject whole = tilePrefab.Copy(tileHolder);
        whole.IsActive = true;
        MusicTile tile = whole.Need<MusicTile>();
        int lane = randomizeLanes ? Chance.Next(tileLanesXPos.Length) : song.lanesPerClip[index] - 1;
        tile.LocalPosition = new Vector3(tileLanesXPos[lane], startYPos, 0);
        tile.SetController(this);
        tile.SetName($"tile_{index}");
        tile.SetAudio(song.audioClips[index]);
        tile.audioSource.Group = tileBus;
        tile.SetBeats(song.beatsPerClip[index]);
        tile.SetHeight(song.beatsPerClip[index]);
        tile.SetStartPos(startYPos);
        return tile;
    }
}
