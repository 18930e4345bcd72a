using Microsoft.Xna.Framework.Graphics;
using CardBlend = Microsoft.Xna.Framework.Graphics.Blend;

namespace Pao.Engine;

/// <summary>The settings of the graphics card for each way to paint. Colours are multiplied by their alpha.</summary>
static class PaintStates
{
    static readonly BlendState additive = Blending(CardBlend.One, CardBlend.One);
    static readonly BlendState multiply = Blending(CardBlend.DestinationColor, CardBlend.InverseSourceAlpha);
    static readonly BlendState erase = Blending(CardBlend.Zero, CardBlend.InverseSourceAlpha);
    static readonly BlendState invisible = new() { ColorWriteChannels = ColorWriteChannels.None };

    static readonly DepthStencilState[] depths = [.. Enum.GetValues<MaskMode>().SelectMany(mask =>
        new[] { Depth(mask, false, false), Depth(mask, true, false), Depth(mask, true, true) })];

    public static BlendState For(BlendMode blend, MaskMode mask) => mask == MaskMode.Marks ? invisible : blend switch
    {
        BlendMode.Additive => additive,
        BlendMode.Multiply => multiply,
        BlendMode.Erase => erase,
        _ => BlendState.AlphaBlend,
    };

    /// <param name="hasDepth">Whether nearer things of depth hide this.</param>
    /// <param name="isSolid">Whether this hides what lies behind it.</param>
    public static DepthStencilState For(MaskMode mask, bool hasDepth, bool isSolid) =>
        depths[(int)mask * 3 + (isSolid ? 2 : hasDepth ? 1 : 0)];

    static BlendState Blending(CardBlend source, CardBlend destination) => new()
    {
        ColorSourceBlend = source, AlphaSourceBlend = source == CardBlend.Zero ? CardBlend.Zero : CardBlend.One,
        ColorDestinationBlend = destination, AlphaDestinationBlend = CardBlend.InverseSourceAlpha,
    };

    static DepthStencilState Depth(MaskMode mask, bool tests, bool writes) => new()
    {
        DepthBufferEnable = tests,
        DepthBufferWriteEnable = writes,
        StencilEnable = mask != MaskMode.Ignored,
        ReferenceStencil = 1,
        StencilPass = mask == MaskMode.Marks ? StencilOperation.Replace : StencilOperation.Keep,
        StencilFunction = mask switch
        {
            MaskMode.VisibleInside => CompareFunction.Equal,
            MaskMode.VisibleOutside => CompareFunction.NotEqual,
            _ => CompareFunction.Always,
        },
    };
}
