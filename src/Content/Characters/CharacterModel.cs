using System.Numerics;
using Skyline.Engine.Animation;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Meshing;
using Skyline.Engine.Rendering;
using Skyline.Engine.Scenes;
using Skyline.Engine.Storage;
using static Skyline.Engine.Animation.HumanBone;

namespace Skyline.Content.Characters;

/// <summary>A character's LOD meshes, texture, skeleton and sockets.</summary>
public sealed class CharacterModel
{
    /// <summary>What a hero wears, holds and carries trails this far behind his chest, and doesn't hide him.</summary>
    public const float HeroTrail = 1.5f;

    /// <summary>Headroom for sunlight, so that white cloth doesn't clip.</summary>
    private const float Exposure = 0.82f;

    private readonly Dictionary<string, Socket> _sockets;
    private readonly Dictionary<string, Lazy<CharacterModel>> _gear;
    private Task _prefetch = Task.CompletedTask;

    /// <param name="name">The character's name.</param>
    /// <param name="plan">The definition to generate from.</param>
    /// <param name="body">Set if the mesh is shared with differently textured models.</param>
    /// <param name="gear">What can be put on and taken off.</param>
    /// <param name="cache">Disk cache for the generated mesh and texture.</param>
    public CharacterModel(
        string name,
        BodyDefinition plan,
        Lazy<BodyModel>? body = null,
        IReadOnlyDictionary<string, Func<CharacterModel>>? gear = null,
        AssetCache? cache = null)
    {
        body ??= GrowBody();
        Name = name;
        Skeleton = plan.Skeleton;
        Levels = new MeshLods(
            () =>
                cache is null ? GenerateMeshes() : cache.GetOrCreate($"{name} body", GenerateMeshes, MeshSerializer.Write,
                    MeshSerializer.Read),
            [.. plan.Levels.Select(l => l.Until)]);
        Texture = new Texture(
            name, plan.TextureSize, plan.TextureSize,
            () => cache is null
                ? PaintPixels()
                : cache.GetOrCreate($"{name} paint", PaintPixels, static pixels => pixels, static kept => kept.ToArray()))
        {
            IsReproducible = cache is not null,
        };
        Material = new Material(name, ShaderKind.Character).WithTexture(Texture).With("Tint", Color.White * Exposure);
        _gear = gear?.ToDictionary(g => g.Key, g => new Lazy<CharacterModel>(g.Value)) ?? [];
        _sockets = Sockets(Skeleton);

        Mesh[] GenerateMeshes()
        {
            var levels = Body().Levels;
            return [.. Enumerable.Range(0, plan.Levels.Count).Select(level => levels[level])];
        }

        byte[] PaintPixels()
        {
            var pixels = Body().BakeTexture(plan.Pieces).Pixels;

            // The texture outlives it, and is read from the cache from now on.
            body = null;
            return pixels;
        }

        BodyModel Body() => (body ??= GrowBody()).Value;

        Lazy<BodyModel> GrowBody() => new(() => BodyGenerator.Generate(plan));
    }

    public string Name { get; }

    public Skeleton Skeleton { get; }

    /// <summary>Generated on first use, so headless runs never pay for it.</summary>
    public MeshLods Levels { get; }

    public Texture Texture { get; }

    public Material Material { get; }

    /// <summary>Marks what a hero wears or holds. He shows through whoever stands between him and the camera.</summary>
    public CharacterModel OfHero()
    {
        Material.With("Trail", HeroTrail);
        return this;
    }

    /// <summary>The names of what the character can put on and take off.</summary>
    public IEnumerable<string> GearNames => _gear.Keys;

    /// <summary>Generates mesh and texture now, to avoid a stall on first render.</summary>
    public void Generate()
    {
        _ = Levels.Finest;
        Texture.Generate();
    }

    /// <summary>Generates them in the background, unless nothing is drawn anyway.</summary>
    public void Prefetch()
    {
        if (Runtime.Current is { Rendering.HasGpu: true } runtime && _prefetch.IsCompleted && !(Levels.IsGenerated && Texture.IsGenerated))
        {
            runtime.Tasks.Run(_prefetch = Task.Run(Generate), $"Generating {Name}");
        }
    }

    /// <summary>Adds the renderer, an animator and, if needed, spring bones to an object.</summary>
    public Animator AttachTo(SceneObject body, AnimationSet? set = null, float outline = 0.011f)
    {
        var animator = body.Add(new Animator(Skeleton, set));
        body.Add(new SkinnedRenderer { Lods = Levels, Material = Material, Animator = animator, OutlineWidth = outline });
        if (Skeleton.Count > Skeleton.HumanBoneCount)
        {
            body.Add(new SpringBones(animator));
        }

        return animator;
    }

    /// <summary>A removable piece of gear, skinned to the same skeleton and generated on first use.</summary>
    public CharacterModel Gear(string name) => _gear.TryGetValue(name, out var gear)
        ? gear.Value
        : throw new ArgumentException($"The character '{Name}' has no gear '{name}'; there are {string.Join(", ", GearNames)}.");

    /// <summary>
    /// An attachment point: "RightPalm", "LeftPalm", "RightWrist", "LeftWrist", "Back", "Chest", "Crown", "RightSole", "LeftSole".
    /// </summary>
    public Socket Socket(string name) => _sockets.TryGetValue(name, out var socket)
        ? socket
        : throw new ArgumentException($"The character '{Name}' has no socket '{name}'; there are {string.Join(", ", _sockets.Keys)}.");

    private static Dictionary<string, Socket> Sockets(Skeleton skeleton)
    {
        var scale = skeleton.Proportions.Height / 1.8f;
        var sockets = new Dictionary<string, Socket>
        {
            ["Back"] = new(Chest, new Vector3(0f, 0.08f, -0.15f) * scale, Quaternion.Identity),
            ["Chest"] = new(Chest, new Vector3(0f, 0.08f, 0.14f) * scale, Quaternion.Identity),
            ["Crown"] = new(Head, new Vector3(0f, skeleton.Proportions.Height - skeleton[Head].Y, 0f), Quaternion.Identity),
        };
        var fist = skeleton[RightFingers] - skeleton[RightHand];
        var palm = Vector3.Cross(Vector3.UnitZ, Vector3.Normalize(fist)) * -0.022f * scale;
        AddPair("Palm", RightHand, fist * 0.9f + palm, fist);
        AddPair("Wrist", RightLowerArm, (skeleton[RightHand] - skeleton[RightLowerArm]) * 0.9f, fist);
        AddPair("Sole", RightFoot, new Vector3(0f, -skeleton[RightFoot].Y, 0.06f * scale), Vector3.UnitZ);
        return sockets;

        void AddPair(string name, HumanBone bone, Vector3 offset, Vector3 ahead)
        {
            var up = ahead == Vector3.UnitZ ? Vector3.UnitY : Vector3.UnitZ;
            sockets.Add("Right" + name, new Socket(bone, offset, Maths.LookRotation(ahead, up)));
            sockets.Add("Left" + name, new Socket(
                bone.Mirrored(), offset with { X = -offset.X }, Maths.LookRotation(ahead with { X = -ahead.X }, up)));
        }
    }
}
