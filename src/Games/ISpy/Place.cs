namespace Pao.Games.ISpy;

/// <summary>
/// One of the pictures, put together from what its scenery does:
/// <code>
/// var harbour = new Place(scene, "harbour");                    // harbour.svg, and its sound for as long as it is open
/// harbour.Act("gull", Shriek, "gull");                          // the same with each tap
/// harbour.Switch("lighthouse", On, Off, "click", "clack", "hum"); // on and off, with a sound meanwhile
/// harbour.Alone("gull", Swoop, "wings");                        // what it does by itself, now and then
/// harbour.Slide("barrel", 1.5f, "rolls");                       // uncovers what hides behind it
/// </code>
/// </summary>
sealed class Place
{
    const float Quiet = 0.6f;

    readonly SceneBuilder scene;
    readonly Artwork picture;

    public Place(SceneBuilder scene, string name)
    {
        this.scene = scene;
        picture = scene.Draw(name + ".svg");
        picture.GameObject.IsActive = false;
        picture.GameObject.Add<ISpyRandomEvents>();
        picture.GameObject.Add(new AudioSource
        {
            Clip = scene.Sound(name),
            Loop = true,
            PlayOnAwake = true,
            Volume = Quiet,
        });
    }

    /// <summary>A little jump, for whoever does something of their own accord.</summary>
    static Animation Hop => new Animation("hop").Squash("", 0, 0.07f).Rotate("", (0, 0), (0.2f, 3), (0.4f, -2), (0.6f, 0));

    public void Act(string piece, Animation act, string sound) =>
        Add(piece, sound).Need<Animator>().State("0", Ending(act)).To("Rest").Fade(0.2f);

    /// <summary>In the place of the silent hop of all others. It has to act already.</summary>
    public void Alone(string piece, Animation act, string sound)
    {
        GameObject thing = picture.Piece(piece);
        thing.Add(new ISpyRandomEventSound { randomEventSound = scene.Sound(sound) });
        thing.Need<Animator>().Override("hop", Ending(act.At(0, nameof(ISpyRandomEventSound.PlaySounfForRandomEvent))));
    }

    /// <summary>What cannot be undone before the next visit.</summary>
    public void Once(string piece, Animation act, string sound)
    {
        ISpyInteractable thing = Add(piece, sound);
        thing.notRepeatable = true;
        thing.Need<Animator>().State("0", act);
    }

    public void Switch(string piece, Animation on, Animation off, string onSound, string offSound, string meanwhile)
    {
        ISpyInteractable thing = Add(piece, onSound, offSound);
        Animator animator = thing.Need<Animator>();
        animator.State("0", Ending(on));
        animator.State("1", Ending(off)).To("Rest").Fade(0.2f);
        (thing.Need<AudioSource>().Clip, thing.Need<AudioSource>().Loop) = (scene.Sound(meanwhile), true);
    }

    public void Slide(string piece, float x, string sound, float y = 0)
    {
        GameObject thing = picture.Piece(piece);
        thing.Add<TouchArea>();
        ISpyMovableItem cover = thing.AddOnTap(new ISpyMovableItem { moveX = x, moveY = y }, m => m.Click());
        thing.OnDragStart(cover, (c, _) => c.Click()); // It may as well be pushed aside.
        thing.Need<AudioSource>().Clip = scene.Sound(sound);
    }

    /// <param name="items">Lost each time.</param>
    /// <param name="pool">One of them is lost as well.</param>
    public GameObject Hide(ISpyController game, List<ISpyItem> items, List<ISpyItem> pool)
    {
        GameObject container = picture.Piece("hiding-places");
        container.Tag = "ISpyItemContainer";
        container.Add(new ISpyHiddenItems
        {
            iSpyControllerScript = game,
            iSpyUIControllerScript = game.uiControllerScript,
            items = items,
            randomItems = picture.GameObject.Add(new ISpyRandomItems { randItems = pool }),
        });
        return picture.GameObject;
    }

    ISpyInteractable Add(string piece, params string[] sounds)
    {
        GameObject thing = picture.Piece(piece);
        thing.Add<TouchArea>();
        thing.Add<Animator>(a =>
        {
            a.State("Rest");
            a.State("Random", Ending(Hop)).To("Rest").Fade(0.2f);
        });
        return thing.AddOnTap(new ISpyInteractable { interactableAudio = [.. sounds.Select(scene.Sound)] }, i => i.PlayInteraction());
    }

    static Animation Ending(Animation act) => act.At(act.Length, nameof(ISpyInteractable.AnimationFinished));
}
