namespace Pao.Games.Memory;

/// <summary>A cloth on the line. A tap turns it round and shows its picture; a found pair drops into the basket.</summary>
public sealed class CardScript : Component
{
    /// <summary>Where found pairs go, and how small they are folded on the way.</summary>
    const float BasketHeight = -6, Folded = 0.35f;

    const float Tilt = 5;

    public float moveSpeed = 0.5f, scaleAmount = 1.2f;
    public GameObject grid = null!;
    public int symbolIndex;
    public required Sprite[] symbolSprites;
    public required Sprite cardBackSprite;
    public Sprite? origsprite;
    public bool tweening, revealed;
    public required AudioSource flipCardSound;

    GridManager gridManager = null!;
    SpriteRenderer symbol = null!;

    SpriteRenderer Cloth => field ??= Need<SpriteRenderer>();

    public void OnTouch()
    {
        if (tweening) return;
        if (gridManager.card2 != null || revealed)
        {
            this.PunchRotation(12, 0.6f);
            flipCardSound.Play();
            return;
        }
        if (gridManager.card1 == null) gridManager.card1 = this;
        else gridManager.card2 = this;
        RevealStart();
    }

    public void RevealStart()
    {
        tweening = true;
        revealed = !revealed;
        this.ScaleTo(new Vector3(0, scaleAmount, 1), moveSpeed / 2, Ease.Linear).Then(this, nameof(Reveal));
    }

    public void Reveal()
    {
        Cloth.Sprite = revealed ? cardBackSprite : origsprite;
        symbol.GameObject.IsActive = revealed;
        if (revealed)
        {
            symbol.Sprite = symbolSprites[symbolIndex];
            flipCardSound.Play();
        }
        this.ScaleTo(Axis.X, scaleAmount, moveSpeed / 2, Ease.Linear);
        this.ScaleTo(1, moveSpeed, Ease.OutExpo).Delay(moveSpeed / 2).Then(this, nameof(RevealEnd));
    }

    public void RevealEnd()
    {
        tweening = false;
        if (gridManager is { card1: { tweening: false }, card2: { tweening: false } }) gridManager.CheckPair();
    }

    public void Remove()
    {
        Cloth.SortingOrder = symbol.SortingOrder = 1;
        this.ScaleTo(Folded, 1, Ease.InOutQuad);
        this.MoveTo(new Vector3(0, BasketHeight, 0), 1, Ease.InOutExpo).Then(this, nameof(Destroy));
    }

    public void Destroy()
    {
        GameObject.Destroy();
        gridManager.CheckForGameOver();
    }

    protected override void Start()
    {
        symbol = GameObject.Find("symbol")!.Need<SpriteRenderer>();
        origsprite = Cloth.Sprite;
        gridManager = grid.Need<GridManager>();
        GameObject.LocalAngle = Chance.Float(-Tilt, Tilt);
    }
}
