using Microsoft.Xna.Framework.Graphics;

namespace Pao.Engine;

/// <summary>A page of a drawing that can fade into the same page in other colours. Whatever shows a part of it goes along.</summary>
/// <param name="painting">Ends when its picture is on disk.</param>
sealed class PageTexture(Picture page, Task painting) : Texture(page.Width, page.Height)
{
    static readonly Texture blank = new(1, 1);

    Texture now = Of(page);

    /// <summary>What it fades into.</summary>
    public Texture? Next { get; private set; }

    /// <summary>From 0 to 1, how far it has faded.</summary>
    public float Fade { get; set; }

    /// <summary>Waits for its picture to fade in.</summary>
    public bool IsBlank => now == blank;

    /// <summary>Only while it fades it has to be drawn in a way of its own.</summary>
    internal override Texture Shown => Next is null ? now : this;

    public override byte[] GetPixels() => now.GetPixels();

    internal override Texture2D OnCard(GraphicsDevice device) => now.OnCard(device);

    internal override void GetReady() => now.GetReady();

    public void GiveBackPicture() => now.GiveBack();

    public void StartFade(Texture next) => (Next, Fade) = (next, 0);

    /// <summary>Nobody who plays waits for paint to dry: an unpainted page stays blank until it fades in.</summary>
    public void HideUnpainted()
    {
        if (!painting.IsCompleted && !now.IsOnCard && World.Scenes.LoadsInBackground) now = blank;
    }

    /// <param name="arrived">Else it stays what it was.</param>
    public void EndFade(bool arrived)
    {
        if (arrived && Next is not null && Next != now)
        {
            now.GiveBack();
            now = Next;
        }
        Next = null;
    }
}
