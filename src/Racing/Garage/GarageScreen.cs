namespace Pao.Racing;

/// <summary>
/// The inside of the garage's mouth, with teeth for shelves: helmets left, decorations right, vehicles below. What is chosen stands on a
/// cake, and the eldest chick beside it tries everything on.
/// </summary>
static class GarageScreen
{
    /// <summary>Nearer than the road, so that vehicles look larger.</summary>
    const float View = 8.4f, CakeTop = 784;

    /// <summary>Of the vehicles on the tongue. If there are many, they make room.</summary>
    const float MostApart = 158, TongueLength = 960;

    /// <summary>Of vehicles and what they wear.</summary>
    const int InFront = 140;

    static readonly Vector2 onShelf = new(1.15f, 0.98f), onTongue = new(1.4f, 1.05f);

    static readonly Color wall = new(0xEE, 0x9D, 0x98);

    public static void Build(SceneBuilder scene, GameKit kit, SceneBehaviour screen, Wardrobe wardrobe, GameObject reset)
    {
        (screen.savePlayerPrefsAtEnd, screen.viewHeight) = (true, View);
        Artwork mouth = scene.Draw("Garage/garage.svg", screen.GameObject);
        float scale = View * Screen.UnitsPerWorldUnit / Screen.Height;
        mouth.GameObject.Add<Noises>();
        mouth.Prop("uvula", null, new Animation("swing").Sound(0, "gulp").Swing("", 14, 2.4f));
        GameObject pedal = mouth.Piece("pedal");
        pedal.ShrinkOnPress().OnTap(pedal.Add<Noises>(), (n, sound) => n.Play(sound), "pedal").OnTap(screen, s => s.PressButton());
        pedal.Add<OnlyTapped>();
        screen.myUIButtons.Add(pedal.Need<TouchEvents>());
        screen.GameObject.Add(new ChildInTheGarage { kit = kit, pedal = pedal });

        var effects = new VehicleEffects(scene);
        var anew = mouth.Piece("grown-ups").Add(new ProgressSceneButton
        {
            targetScene = reset,
            pressAudio = scene.Sound("chosen"),
            unlockAudio = scene.Sound("unlocked"),
            pressEffectPrefab = effects.Sparks,
            unlockEffectPrefab = effects.Sparks,
        });
        anew.GameObject.OnPress(anew, b => b.StartPress()).OnRelease(anew, b => b.StopPress());

        GameObject stand = scene.Add("stand", screen.GameObject);
        stand.LocalPosition = new Vector3(0.3f, (Screen.Height / 2 - CakeTop) / Screen.UnitsPerWorldUnit, 0) * scale;
        scene.Add("MeshPiece", stand).Add(new EdgeCollider2D { Points = [new(-9, 0), new(9, 0)], Material = Ground.Material });

        GameObject ring = mouth.Piece("ring");
        ring.IsActive = true;
        ring.Add<AnimationPlayer>().Add(new Animation("turn").Rotate("", (0, 0), (6, -360, Ease.Linear)).Loop());

        HelmetBehaviour head = Chick.AddMannequin(scene, mouth, new Vector3(-4.3f, -3.2f, 0));
        MannequinReactionsBehaviour mannequin = head.GameObject.GetInParents<MannequinReactionsBehaviour>()!;
        var dragDrop = screen.GameObject.Add(new UIDragDropController
        {
            dragStartAudio = scene.Sound("lifted"),
            dragEndAudio = scene.Sound("let-go"),
            SnapToSlotEffect = effects.Sparks,
        });
        var garage = screen.GameObject.Add(new VehiclesController
        {
            wardrobe = wardrobe,
            dragDrop = dragDrop,
            vehicleSpawnPoint = stand,
            vehicleContainer = screen.GameObject,
            mannequin = mannequin,
            vehicleSpawnEffect = effects.Dust,
            decorationHighlight = mouth.Piece("place").PutAt(InFront),
            selectionHighlight = ring,
        });
        var heads = screen.GameObject.Add(new HelmetsController { dragDrop = dragDrop, mannequin = mannequin, mannequinHelmet = head });
        Artwork helmets = scene.Draw("Garage/helmets.svg", mouth.GameObject, isSeenLater: true);
        helmets.GameObject.IsActive = false;
        var buttons = new SelectButtons(scene, mouth, screen, wall);
        FillHelmets(buttons, heads, wardrobe, helmets);
        FillDecorations(buttons, garage, effects);
        FillTongue(buttons, garage);
        mouth.GameObject.LocalScale = new Vector3(scale);
    }

    static void FillHelmets(SelectButtons buttons, HelmetsController heads, Wardrobe wardrobe, Artwork drawn)
    {
        foreach ((int i, HelmetProperties helmet) in wardrobe.helmets.Index())
        {
            var button = buttons.Add(
                new HelmetSelectButtonBehaviour { category = UnlockCategory.Helmet, index = i, myGarage = heads, myHelmet = helmet },
                new Vector2(106 + 136 * (i % 2), 374 + 142 * (i / 2)), onShelf,
                holder => Figure.Of(drawn.Piece($"helmet-{i}"), holder, onShelf));
            SelectButtons.LetDrag(button, new UIDragDropHelmetBehaviour { myController = heads.dragDrop });
            heads.helmetButtons.Add(button);
        }
    }

    static void FillDecorations(SelectButtons buttons, VehiclesController garage, VehicleEffects effects)
    {
        foreach ((int i, GameObject decoration) in garage.wardrobe.decorations.Index())
        {
            var button = buttons.Add(
                new DecorationSelectButtonBehaviour { category = UnlockCategory.Decoration, index = i, myGarage = garage },
                new Vector2(1676 + 136 * (i % 2), 152 + 134 * (i / 2)), onShelf, holder => Figure.Of(decoration, holder, onShelf));
            if (button.itemName == "pipe") button.specialSnapEffect = effects.Bubbles;
            SelectButtons.LetDrag(button, new UIDragDropDecorationBehaviour { myController = garage.dragDrop });
            garage.decorationButtons.Add(button);
        }
    }

    static void FillTongue(SelectButtons buttons, VehiclesController garage)
    {
        float apart = Math.Min(MostApart, TongueLength / (garage.wardrobe.vehiclePrefabs.Length - 1));
        foreach ((int i, GameObject vehicle) in garage.wardrobe.vehiclePrefabs.Index())
            garage.vehicleButtons.Add(buttons.Add(
                new VehicleSelectButtonBehaviour { category = UnlockCategory.Vehicle, index = i, myGarage = garage },
                new Vector2(420 + apart * i, 1046), onTongue, holder => Figure.Of(vehicle, holder, onTongue)));
    }
}
