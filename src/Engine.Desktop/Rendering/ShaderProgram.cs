/*
 * Assembles GLSL text from embedded resources, compiles one vertex and fragment pair, and sends
 * uniform values to it. The constructor puts a common head and common files before each stage,
 * then scans the fragment text for vec4 uniforms with initial values, which become the properties
 * that SetMaterial fills. Names are resolved through one cache, and a uniform that the program
 * lacks is silently skipped. Uniform calls act on the program in use, so Use must come before Set,
 * SetSlot or SetMaterial.
 */
using System.Globalization;
using System.Numerics;
using System.Text.RegularExpressions;
using Raylib_cs;
using Skyline.Engine.Rendering;

namespace Skyline.Engine.Desktop.Rendering;

/// <summary>A shader program built from embedded files, with uniforms looked up by name.</summary>
internal sealed partial class ShaderProgram : IDisposable
{
    private readonly uint _id;
    private readonly Dictionary<string, int> _locations = [];
    private readonly List<(string Name, int Location, Vector4 Default)> _materialValues = [];

    /// <summary>Compiles the program; each define applies to both stages.</summary>
    public ShaderProgram(string vertex, string fragment, params ReadOnlySpan<string> switches)
    {
        // GLSL demands the version line before all else, so the defines follow it and the included
        // files come after them. The switch DEPTH, for example, adds the line "#define DEPTH".
        var head = "#version 330\n" + (OpenGl.ClipsFromZero ? "#define CLIPS_FROM_ZERO\n" : "")
            + string.Concat(switches.ToArray().Select(s => $"#define {s}\n"));
        var fragmentSource = head + Read("light.glsl") + Read("shadow.glsl") + Read("occlusion.glsl") + Read("depth.glsl") + Read(fragment);
        _id = Compile(head + Read("light.glsl") + Read(vertex), fragmentSource);
        // On failure raylib can hand back its own default shader instead of zero, so both ids
        // count as a failed build.
        if (_id == 0 || _id == Rlgl.GetShaderIdDefault())
        {
            throw new InvalidOperationException(
                $"The shaders {vertex} and {fragment} [{string.Join(", ", switches.ToArray())}] don't compile.");
        }

        // A uniform with an initial value is a material property of that name.
        foreach (Match match in MaterialValue().Matches(fragmentSource))
        {
            // Needs four comma-separated numbers: vec4(1.0, 0.5, 0, 1) gives 1, 0.5, 0 and 1. The
            // invariant culture keeps the point as decimal sign whatever the system's language.
            var parts = match.Groups[2].Value.Split(',').Select(p => float.Parse(p, CultureInfo.InvariantCulture)).ToArray();
            _materialValues.Add(
                (match.Groups[1].Value, Locate(match.Groups[1].Value), new Vector4(parts[0], parts[1], parts[2], parts[3])));
        }
    }

    public void Use() => Rlgl.EnableShader(_id);

    /// <summary>
    /// The number travels in x of a vec4, so the shader must declare even a single value as vec4.
    /// </summary>
    public void Set(string name, float value) => Set(name, new Vector4(value, 0f, 0f, 0f));

    public void Set(string name, Vector4 value) => Set(Locate(name), value);

    public void Set(string name, in Matrix4x4 value)
    {
        var location = Locate(name);
        if (location >= 0)
        {
            Rlgl.SetUniformMatrix(location, value);
        }
    }

    /// <summary>Says which texture slot a sampler reads.</summary>
    public unsafe void SetSlot(string name, int slot)
    {
        var location = Locate(name);
        if (location >= 0)
        {
            Rlgl.SetUniform(location, &slot, (int)ShaderUniformDataType.Int, 1);
        }
    }

    /// <summary>Sets a material's uniforms: per-object overrides first, the shader's defaults last.</summary>
    public void SetMaterial(Skyline.Engine.Rendering.Material material, MaterialValues? own)
    {
        foreach (var (name, location, standard) in _materialValues)
        {
            if (own is null || !own.TryGet(name, out var value))
            {
                // A value is written for each property, since a program keeps its uniforms between
                // draws and would otherwise reuse the last material's.
                value = material.Values.TryGet(name, out var shared) ? shared : standard;
            }

            Set(location, value);
        }
    }

    public void Dispose() => Rlgl.UnloadShaderProgram(_id);

    private static unsafe void Set(int location, Vector4 value)
    {
        if (location >= 0)
        {
            Rlgl.SetUniform(location, &value, (int)ShaderUniformDataType.Vec4, 1);
        }
    }

    private static unsafe uint Compile(string vertex, string fragment)
    {
        using var vertexText = new Utf8Buffer(vertex);
        using var fragmentText = new Utf8Buffer(fragment);
        return Rlgl.LoadShaderCode(vertexText.AsPointer(), fragmentText.AsPointer());
    }

    private static string Read(string file)
    {
        using var stream = typeof(ShaderProgram).Assembly.GetManifestResourceStream("Shaders/" + file)
            ?? throw new FileNotFoundException($"There is no shader file named {file}.");
        return new StreamReader(stream).ReadToEnd();
    }

    private unsafe int Locate(string name)
    {
        if (!_locations.TryGetValue(name, out var location))
        {
            using var text = new Utf8Buffer(name);
            location = Rlgl.GetLocationUniform(_id, text.AsPointer());
            // A missing uniform's -1 is cached too, so the driver is asked once per name.
            _locations.Add(name, location);
        }

        return location;
    }

    [GeneratedRegex(@"uniform vec4 (\w+) = vec4\(([^)]+)\);")]
    private static partial Regex MaterialValue();
}
