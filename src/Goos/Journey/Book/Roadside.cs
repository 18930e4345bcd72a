namespace Pao.Goos.Journey;

/// <summary>What stands beside the road of the book and changes as the goos come along.</summary>
sealed class Roadside(MapPieces pieces, MapDoors doors, GameObject ground)
{
    static readonly Vector3 bathOnPage = new(5.3f, -4.7f, 0), mouseOnFirstPage = new(-0.1f, -4.5f, 0);

    /// <summary>Nobody has come that far, it waits for them, all are in: each hides the one before.</summary>
    public void AddBath(string lastLevel, Vector3 page)
    {
        GameObject asleep = Put("bath-asleep"), ready = Put("bath-ready"), full = Put("bath-full");
        asleep.OnTap(doors, (d, b) => d.Tickle(b), asleep).Add(new SetGameObjectActiveIfLevelIsLocked { levelName = lastLevel });
        ready.OnTap(doors, (d, b) => d.Splash(b), ready).Add(new SetGameObjectActiveIfLevelIsUnlocked { levelName = lastLevel });
        full.OnTap(doors, (d, b) => d.Splash(b), full).Add(new SetGameObjectActiveIfLevelIsPassed { levelName = lastLevel });

        GameObject Put(string piece) => pieces.Put(piece, ground, page + bathOnPage);
    }

    /// <summary>On the first page, where everybody comes along. It loses its nightcap to the wind when the pram rolls by.</summary>
    public void AddDormouse(GameObject pram)
    {
        GameObject mouse = pieces.Put("dormouse", ground, mouseOnFirstPage);
        GameObject cap = mouse.Children[^1];
        mouse.OnTap(doors, (d, m) => d.Tickle(m), mouse);
        // Behind the page, which fingers push.
        var wind = new GameObject("wind", ground) { LocalPosition = mouseOnFirstPage + new Vector3(0, 0, 0.01f) };
        wind.Add(new CircleCollider2D { Radius = 2.2f, IsTrigger = true });
        wind.Add(new DisableOnTriggerEnter { objectToDisable = cap });
        pram.Tag = DisableOnTriggerEnter.Pram;
        pram.Add(new Rigidbody2D { Kind = BodyKind.Kinematic });
        pram.Add(new CircleCollider2D { Radius = 0.6f, IsTrigger = true });
        pram.Add<TouchArea>(); // its passengers look out far above that
    }
}
