namespace Mox.Kaprio.Piirto;

/// <summary>How brushes and the eraser leave their marks, by resource path.</summary>
/// <remarks>
/// A mark is a plain print, or one drawn out along the way that a finger went in a frame. Places on that are counted in brush widths, from
/// where it began. What its beginning covers already isn't painted again, so slow and fast strokes look the same.
/// </remarks>
static class PiirtoMaterials
{
    public const string Eraser = "Piirto/Materials/Eraser", TakeFgDiff = "Piirto/Materials/TakeFgDiff";

    /// <summary>The tint says what kind of mark it is: see <see cref="DrawnOut"/>. _Size is that of the paper.</summary>
    const string Mark = """
        vec4 print(vec2 from) {
            vec2 inside = step(abs(from), vec2(0.5));
            return look(from + 0.5) * inside.x * inside.y;
        }
        float catches(float ink, float tooth) {
            return smoothstep(tooth - 0.22, tooth + 0.22, ink * 1.12) * min(ink * 12.0, 1.0);
        }
        vec4 mark(vec2 at, vec3 color, float tooth) {
            float length = (vColor.r * 65280.0 + vColor.g * 255.0) / 1000.0;
            vec4 ink = vColor.b > 0.9 ? look(at) : print(vec2(at.x - clamp(at.x, 0.0, length), at.y));
            float now = catches(ink.a, tooth), before = catches(print(at).a, tooth) * step(0.1, vColor.b);
            vec2 place = gl_FragCoord.xy / _Size.xy;
            float isAllowed = step(_XMinClipping.x, place.x) * step(place.x, _XMaxClipping.x)
                * step(_YMinClipping.x, 1.0 - place.y) * step(1.0 - place.y, _YMaxClipping.x);
            return vec4(color * ink.rgb / max(ink.a, 0.01), 1.0) * isAllowed * max(step(0.99, now),
                (now - before) / max(1.0 - before, 0.01));
        }

        """;

    /// <summary>The paper's tooth catches the colour, and the ink of a printed page shines through it.</summary>
    static readonly Shader brush = new("Brush2", Mark +
        """
        vec4 paint(vec4 color, vec2 at) {
            vec3 page = texture2D(_CopyTex, gl_FragCoord.xy / _Size.xy).rgb;
            float ink = _Ink.x * (1.0 - smoothstep(0.3, 0.75, dot(page, vec3(0.3, 0.59, 0.11))));
            vec3 wanted = _colorToningOn.x > 1.0 ? vec3(1.0) : _Color.rgb;
            vec4 made = mark(at, wanted, texture2D(_Tooth, gl_FragCoord.xy / 256.0).a * 0.8 + 0.1);
            return vec4(mix(made.rgb, page * made.a, ink), made.a);
        }
        """)
    {
        Values = [.. Values(), ("_Color", Vector4.One), ("_colorToningOn", Vector4.Zero), ("_Ink", Vector4.Zero)],
        Textures = ["_CopyTex", "_Tooth"],
    };

    /// <summary>Paints the background back.</summary>
    static readonly Shader eraser = new("Eraser", Mark +
        "vec4 paint(vec4 color, vec2 at) { return mark(at, texture2D(_CopyTex, gl_FragCoord.xy / _Size.xy).rgb, 0.5); }")
    {
        Values = Values(),
        Textures = ["_CopyTex"],
    };

    /// <summary>Of a drawing only what differs from its background.</summary>
    static readonly Shader takeFgDiff = new("TakeFgDiff",
        "vec4 paint(vec4 color, vec2 at) { return color * smoothstep(0.02, 0.08, distance(color.rgb, texture2D(_CopyTex, at).rgb)); }")
    {
        Textures = ["_CopyTex"],
    };

    static Texture? tooth;

    /// <summary>The tint of a plain print.</summary>
    public static Color Print => Color.White;

    /// <summary>The tint of one that is drawn out, so that marks of any length are painted in one go.</summary>
    /// <param name="length">In brush widths.</param>
    /// <param name="goesOn">Whether a print lies at its beginning already.</param>
    public static Color DrawnOut(float length, bool goesOn)
    {
        int thousandths = Math.Min((int)(length * 1000), ushort.MaxValue);
        return new Color(thousandths >> 8, thousandths & 255, goesOn ? 128 : 0);
    }

    public static Material Load(string path)
    {
        if (path == TakeFgDiff) return new Material(takeFgDiff);
        if (path == Eraser) return new Material(eraser);
        var material = new Material(brush);
        material.SetTexture("_Tooth", tooth ??= MakeTooth());
        return material;
    }

    static (string, Vector4)[] Values() =>
    [
        ("_Size", Vector4.One), ("_XMinClipping", Vector4.Zero), ("_XMaxClipping", Vector4.One),
        ("_YMinClipping", Vector4.Zero), ("_YMaxClipping", Vector4.One),
    ];

    /// <summary>The fine hills and valleys of drawing paper.</summary>
    static Texture MakeTooth()
    {
        const int size = 256;
        var random = new Random(3);
        float[] grains = [.. Enumerable.Range(0, size * size).Select(_ => random.NextSingle())];
        var pixels = new byte[size * size * 4];
        for (int i = 0; i < grains.Length; i++)
        {
            float height = 0;
            for (int y = -1; y <= 1; y++)
                for (int x = -1; x <= 1; x++)
                    height += grains[(i / size + y & size - 1) * size + (i + x & size - 1)] * (2 - Math.Abs(x)) * (2 - Math.Abs(y)) / 16;
            pixels.AsSpan(i * 4, 4).Fill((byte)(Math.Clamp((height - 0.5f) * 2.2f + 0.5f, 0, 1) * 255));
        }
        var made = new Texture(size, size) { Repeats = true };
        made.SetPixels(pixels);
        return made;
    }
}
