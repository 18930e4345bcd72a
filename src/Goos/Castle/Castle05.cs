namespace Pao.Goos.Castle;

/// <summary>This chest is too heavy for all of you together. Let the gear door push it aside.</summary>
sealed class Castle05 : Level
{
    public override void Build(LevelBuilder level)
    {
        CogControllerScript rack = level.GearDoor("rack");
        GameObject chest = level.Stage.Piece("chest");
        chest.SetParent(rack.targetDoor.GameObject);
        rack.targetGear.GameObject.SiblingIndex = 0; // the chest comes to stand before it
        rack.targetDoor.GameObject.Add(new HeavyScript { look = chest, grumble = level.Sound("chest") });
        level.GearButton("button-1", rack);
        level.Button("button-2", opens: level.Door("pantry"));
        level.Riddle.Extras.Add("pantry"); // the crystal's
    }

    /// <summary>Grumbles when it is pushed, and stays where it is.</summary>
    sealed class HeavyScript : Component
    {
        const float Patience = 1.2f;

        public required GameObject look;
        public required Clip grumble;

        double quietUntil;

        protected override void OnCollisionEnter2D(Collision2D collision)
        {
            if (collision.Other.GameObject.Tag != "Goo" || Time.Now < quietUntil) return;
            quietUntil = Time.Now + Patience;
            Sound.Play(grumble);
            look.ShakeRotation(5, 0.5f);
        }
    }
}
