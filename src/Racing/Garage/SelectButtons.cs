namespace Pao.Racing;

/// <summary>Makes the things to choose on a screen, and the beetles on them.</summary>
sealed class SelectButtons
{
    const int BeforeFigures = 150;
    const float BeetleSize = 0.6f, Faded = 0.7f;

    readonly SceneBuilder scene;
    readonly Artwork room, locks;
    readonly UnlockController unlocks;
    readonly VehicleEffects effects;
    readonly Material locked;

    /// <param name="wall">The colour of what is behind.</param>
    public SelectButtons(SceneBuilder scene, Artwork room, SceneBehaviour screen, Color wall)
    {
        locked = new Material(Shader.Whiten) { ["Tint"] = wall.ToVector4(), ["Amount"] = new Vector4(Faded) };
        this.scene = scene;
        this.room = room;
        unlocks = screen.GameObject.Add<UnlockController>();
        effects = new VehicleEffects(scene);
        locks = scene.Draw("Progress/beetle.svg", room.GameObject, isSeenLater: true);
        locks.GameObject.IsActive = false;
    }

    /// <param name="place">Of its foot, in the drawing.</param>
    /// <param name="hang">Brings its picture to the object that is given.</param>
    public T Add<T>(T button, Vector2 place, Vector2 size, Func<GameObject, GameObject> hang) where T : SelectButtonBehaviour
    {
        GameObject holder = scene.Add($"{button.category} {button.index}", room.GameObject);
        holder.LocalPosition = Screen.FromDrawing(place.X, place.Y);
        holder.Add(new TouchArea { Area = new RectF(-size.X / 2, -0.1f, size.X, size.Y + 0.15f) });
        button.picture = hang(holder);
        Unlockable known = UnlockRequirements.Of(button.category, button.index);
        (button.itemName, button.unlockRequirement, button.isDLCContent) = (known.Name, known.Candies, known.IsExtra);
        (button.unlockEffectPrefab, button.lockedMaterial) = (effects.Sparks, locked);
        button.myLock = Beetle.Teach(Copy("beetle", new Vector3(size.X * 0.22f, 0.26f, 0), BeetleSize)).Need<Beetle>();
        button.mySparkleEffect = Copy("sparkle", new Vector3(size.X * 0.4f, size.Y * 0.9f, 0), 1);
        (button.unlockAudio, button.lockedAudio, button.chosenAudio) =
            (scene.Sound("unlocked"), scene.Sound("locked"), scene.Sound("chosen"));
        holder.AddOnTap(button, b => b.PressButton());
        button.mySparkleEffect.IsActive = false;
        button.mySparkleEffect.Add<AnimationPlayer>().Add(new Animation("twinkle")
            .Scale("", (0, 0.6f), (0.4f, 1.1f, Ease.InOutSine), (0.8f, 0.6f, Ease.InOutSine))
            .Rotate("", (0, 0), (0.8f, 45)).Loop());
        unlocks.unlockableButtons.Add(button);
        return button;

        GameObject Copy(string piece, Vector3 at, float scale)
        {
            GameObject copy = locks.Piece(piece).Copy(holder);
            copy.Name = piece;
            copy.LocalPosition = at;
            copy.LocalScale = new Vector3(scale);
            copy.IsActive = true;
            return copy.PutAt(BeforeFigures);
        }
    }

    public static void LetDrag(SelectButtonBehaviour button, UIDragDropBehaviour drag) => button.GameObject
        .OnDragStart(button.GameObject.Add(drag), (d, g) => d.DragStart(g)).OnDrag(drag, (d, g) => d.Drag(g))
        .OnDragEnd(drag, (d, g) => d.DragEnd(g));
}
