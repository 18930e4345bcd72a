using System.Text;
using Microsoft.Xna.Framework.Graphics;
using CardEffect = Microsoft.Xna.Framework.Graphics.Effect;

namespace Pao.Engine;

/// <summary>A shader on the graphics card.</summary>
/// <remarks>The library's own compiler runs on Windows only, but its container for compiled effects takes plain GLSL.</remarks>
sealed class ShaderProgram
{
    const int FormatVersion = 10;

    const string VertexCode = """
        uniform vec4 posFixup;
        uniform vec4 vs_uniforms_vec4[4];
        attribute vec4 vs_v0, vs_v1, vs_v2;
        varying vec4 vColor, vAt;
        void main() {
            gl_Position = vec4(dot(vs_v0, vs_uniforms_vec4[0]), dot(vs_v0, vs_uniforms_vec4[1]),
                               dot(vs_v0, vs_uniforms_vec4[2]), dot(vs_v0, vs_uniforms_vec4[3]));
            gl_Position.y *= posFixup.y;
            gl_Position.xy += posFixup.zw * gl_Position.ww;
            gl_Position.z = gl_Position.z * 2.0 - gl_Position.w;
            vColor = vs_v1;
            vAt = vs_v2;
        }
        """;

    /// <summary>The picture's colour, and that of one that fades into another.</summary>
    const string Look = "vec4 look(vec2 at) { return texture2D(Picture, at); }\n",
        FadingLook = "vec4 look(vec2 at) { return mix(texture2D(Picture, at), texture2D(NextPicture, at), Fade.x); }\n";

    static readonly Dictionary<(Shader, bool), ShaderProgram> ready = [];

    readonly Shader shader;
    readonly EffectParameter? nextPicture, fade;
    readonly CardEffect effect;
    readonly EffectParameter camera, picture;
    readonly EffectParameter[] values, textures;

    ShaderProgram(GraphicsDevice device, Shader plain, bool isFading)
    {
        shader = !isFading ? plain with { Code = Look + plain.Code } : plain with
        {
            Code = FadingLook + plain.Code,
            Values = [.. plain.Values, ("Fade", default)],
            Textures = [.. plain.Textures, "NextPicture"],
        };
        effect = new CardEffect(device, Pack());
        camera = effect.Parameters["Camera"];
        picture = effect.Parameters["Picture"];
        values = [.. plain.Values.Select(value => effect.Parameters[value.Name])];
        (nextPicture, fade) = (effect.Parameters["NextPicture"], effect.Parameters["Fade"]);
        textures = [.. plain.Textures.Select(name => effect.Parameters[name])];
    }

    /// <param name="isFading">Whether the picture is a page that fades into another.</param>
    public static ShaderProgram For(GraphicsDevice device, Shader shader, bool isFading)
    {
        if (!ready.TryGetValue((shader, isFading), out ShaderProgram? program))
            ready.Add((shader, isFading), program = new ShaderProgram(device, shader, isFading));
        return program;
    }

    public void Apply(GraphicsDevice device, in Matrix viewProjection, Texture texture, Material material)
    {
        camera.SetValue(viewProjection);
        picture.SetValue(texture.OnCard(device));
        if (texture is PageTexture { Next: { } next } page)
        {
            nextPicture!.SetValue(next.OnCard(device));
            fade!.SetValue(new Vector4(page.Fade));
        }
        for (int i = 0; i < values.Length; i++) values[i].SetValue(material.Values[i]);
        for (int i = 0; i < textures.Length; i++) textures[i].SetValue((material.Textures[i] ?? Texture.White).OnCard(device));
        effect.CurrentTechnique.Passes[0].Apply();
    }

    string PixelCode()
    {
        var code = new StringBuilder("varying vec4 vColor, vAt;\n");
        string[] samplers = ["Picture", .. shader.Textures];
        for (int i = 0; i < samplers.Length; i++) code.Append($"uniform sampler2D ps_s{i};\n#define {samplers[i]} ps_s{i}\n");
        if (shader.Values.Length > 0) code.Append($"uniform vec4 ps_uniforms_vec4[{shader.Values.Length}];\n");
        for (int i = 0; i < shader.Values.Length; i++) code.Append($"#define {shader.Values[i].Name} ps_uniforms_vec4[{i}]\n");
        return code.Append(shader.Code).Append("\nvoid main() { gl_FragColor = paint(look(vAt.xy) * vColor, vAt.xy); }").ToString();
    }

    /// <summary>Writes the container. Its parameters are the camera, then the textures, then the values.</summary>
    byte[] Pack()
    {
        byte[] vertexCode = Encoding.ASCII.GetBytes(VertexCode), pixelCode = Encoding.ASCII.GetBytes(PixelCode());
        int textureCount = 1 + shader.Textures.Length, valueCount = shader.Values.Length;
        var stream = new MemoryStream();
        var to = new BinaryWriter(stream);
        to.Write("MGFX"u8);
        to.Write((byte)FormatVersion);
        to.Write((byte)0);
        to.Write(string.GetHashCode(shader.Name + shader.Code));

        to.Write(valueCount > 0 ? 2 : 1);
        WriteBlock("vs_uniforms_vec4", 64, 0, 1);
        if (valueCount > 0) WriteBlock("ps_uniforms_vec4", 16 * valueCount, 1 + textureCount, valueCount);

        to.Write(2);
        WriteCode(isVertexShader: true, vertexCode);
        to.Write((byte)0);
        to.Write((byte)1);
        to.Write((byte)0);
        to.Write((byte)3);
        WriteAttribute("vs_v0", VertexElementUsage.Position);
        WriteAttribute("vs_v1", VertexElementUsage.Color);
        WriteAttribute("vs_v2", VertexElementUsage.TextureCoordinate);

        WriteCode(isVertexShader: false, pixelCode);
        to.Write((byte)textureCount);
        for (int i = 0; i < textureCount; i++) WriteSampler((byte)i);
        to.Write((byte)(valueCount > 0 ? 1 : 0));
        if (valueCount > 0) to.Write((byte)1);
        to.Write((byte)0);

        to.Write(1 + textureCount + valueCount);
        WriteParameter(EffectParameterClass.Matrix, EffectParameterType.Single, "Camera", 4, 4);
        WriteParameter(EffectParameterClass.Object, EffectParameterType.Texture2D, "Picture", 0, 0);
        foreach (string name in shader.Textures) WriteParameter(EffectParameterClass.Object, EffectParameterType.Texture2D, name, 0, 0);
        foreach ((string name, _) in shader.Values) WriteParameter(EffectParameterClass.Vector, EffectParameterType.Single, name, 1, 4);

        WriteTechnique();
        to.Write("MGFX"u8);
        return stream.ToArray();

        void WriteBlock(string name, int size, int firstParameter, int count)
        {
            to.Write(name);
            to.Write((short)size);
            to.Write(count);
            for (int i = 0; i < count; i++)
            {
                to.Write(firstParameter + i);
                to.Write((ushort)(16 * i));
            }
        }

        void WriteCode(bool isVertexShader, byte[] code)
        {
            to.Write(isVertexShader);
            to.Write(code.Length);
            to.Write(code);
        }

        void WriteAttribute(string name, VertexElementUsage usage)
        {
            to.Write(name);
            to.Write((byte)usage);
            to.Write((byte)0);
            to.Write((short)0);
        }

        void WriteSampler(byte slot)
        {
            to.Write([0, slot, slot, 0]);
            to.Write($"ps_s{slot}");
            to.Write((byte)(1 + slot));
        }

        void WriteParameter(EffectParameterClass kind, EffectParameterType type, string name, byte rows, byte columns)
        {
            to.Write((byte)kind);
            to.Write((byte)type);
            to.Write(name);
            to.Write("");
            to.Write(0);
            to.Write(rows);
            to.Write(columns);
            to.Write(0);
            to.Write(0);
            for (int i = 0; i < rows * columns; i++) to.Write(0f);
        }

        void WriteTechnique()
        {
            to.Write(1);
            to.Write("Technique");
            to.Write(0);
            to.Write(1);
            to.Write("Pass");
            to.Write(0);
            to.Write(0);
            to.Write(1);
            to.Write([0, 0, 0]);
        }
    }
}
