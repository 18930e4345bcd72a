namespace Pao.Rooms.LivingRoom;

/// <summary>Its music makes the whole room dance.</summary>
static class Gramophone
{
    /// <summary>Seconds between two beats of the tune.</summary>
    public const float Beat = 0.5f;

    static readonly Animation play = new Animation("play")
        .Rotate("gramophone-crank", (0, 0), (1, -360, Ease.Linear))
        .Scale("gramophone-disc", Axis.X, (0, 1), (0.25f, 0.97f), (0.5f, 1), (0.75f, 0.97f), (1, 1))
        .Scale("gramophone-horn", (0, 1), (0.1f, 1.12f), (0.4f, 0.98f), (0.5f, 1), (0.6f, 1.08f), (0.9f, 0.98f), (1, 1))
        .Rotate("gramophone-horn", (0, 0), (0.25f, 4), (0.75f, -4), (1, 0))
        .Loop();

    static readonly Animation wind = new Animation("wind")
        .Rotate("gramophone-crank", (0, 0), (0.2f, -90), (0.5f, 0))
        .Scale("gramophone-horn", (0, 1), (0.12f, 0.85f), (0.3f, 1.05f), (0.5f, 1));

    /// <returns>The music, for those who dance to it.</returns>
    public static AudioSource Add(SceneBuilder scene, Artwork room, Sprite note)
    {
        GameObject gramophone = room.Piece("gramophone");
        gramophone.Add<Animator>(a =>
        {
            a.State("Still").To("Playing").When("Gramophone_startPlay").Fade(0.1f);
            a.State("Playing", play).To("Stopping").When("Gramophone_stopPlay").Fade(0.1f);
            AnimatorState stopping = a.State("Stopping", wind);
            stopping.To("Playing").When("Gramophone_startPlay").Fade(0.1f);
            stopping.To("Still");
        });

        AudioSource music = scene.Add("music", gramophone).AddSound(scene.Sound("shoe-polka"));
        GameObject mouth = scene.Add("notes", room.Piece("gramophone-horn"));
        mouth.LocalPosition = new Vector3(-0.6f, 0.6f, 0);
        ParticleSystem notes = mouth.Add(new ParticleSystem
        {
            Sprite = note,
            PlaysByItself = false,
            SortingOrder = 1,
            Rate = 2,
            Lifetime = (2.5f, 3.5f),
            Speed = (0.7f, 1.3f),
            Size = (0.45f, 0.8f),
            Direction = (95, 165),
            Angle = (-15, 15),
            Spin = (-20, 20),
            Sway = 0.6f,
            SizeOverLife = [0.2f, 1, 1, 1],
            AlphaOverLife = [1, 1, 1, 0],
        });
        MusicPlayerController player =
            gramophone.Add(new MusicPlayerController { music = music, ps = notes, gramophone = gramophone });
        room.Piece("gramophone-dance").OnTap(player, p => p.toggleMusic());
        music.GameObject.Add(new NearbySound { volume = 0.7f, playsByItself = false, leads = true })
            .OnMakeWay.Add(player, p => p.MakeWay());
        return music;
    }
}
