using System.Numerics;
using Skyline.Engine.Animation;
using Skyline.Engine.Bodies;
using Skyline.Engine.Drawing;
using Skyline.Engine.Numerics;
using Skyline.Engine.Scenes;
using static Skyline.Engine.Animation.HumanBone;

namespace Skyline.Content.Characters;

/// <summary>What a character looks like: its meshes for near and far, its paint, its bones and where it holds things.</summary>
public sealed class CharacterLook
{
    /// <summary>Leaves room for the sun: even white cloth shows all tones of its shading.</summary>
    private const float Exposure = 0.80f;

    private const float Gloss = 0.06f;

    private readonly Dictionary<string, Socket> _sockets;

    public CharacterLook(string name, Body body, Picture picture, IReadOnlyDictionary<string, CharacterLook>? gear = null)
    {
        Name = name;
        Gear = gear ?? new Dictionary<string, CharacterLook>();
        Skeleton = body.Skeleton;
        Levels = body.Levels;
        Picture = picture;
        Material = new Material(name).With("Picture", picture).With("Tint", Color.White * Exposure).With("Gloss", Gloss);
        _sockets = Sockets(body.Skeleton);
    }

    public string Name { get; }

    public Skeleton Skeleton { get; }

    public MeshLevels Levels { get; }

    public Picture Picture { get; }

    public Material Material { get; }

    /// <summary>What the character can put on and take off, by name; it moves with the same skeleton.</summary>
    public IReadOnlyDictionary<string, CharacterLook> Gear { get; }

    /// <summary>Gives an object this look, moved by the set's clips; cloth that hangs loose swings by itself.</summary>
    public Animator Dress(SceneObject body, AnimationSet? set = null, float outline = 0.006f)
    {
        var animator = body.Add(new Animator(Skeleton, set));
        body.Add(new SkinnedRenderer { Levels = Levels, Material = Material, Animator = animator, Outline = outline });
        if (Skeleton.Count > Skeleton.HumanBoneCount)
        {
            body.Add(new Drape(animator));
        }

        return animator;
    }

    /// <summary>A place for gear: "RightPalm", "LeftPalm", "RightWrist", "LeftWrist", "Back", "Chest", "Crown", "RightSole", "LeftSole".</summary>
    public Socket Socket(string name) => _sockets.TryGetValue(name, out var socket)
        ? socket
        : throw new ArgumentException($"The character '{Name}' has no socket '{name}'; there are {string.Join(", ", _sockets.Keys)}.");

    private static Dictionary<string, Socket> Sockets(Skeleton skeleton)
    {
        var scale = skeleton.Proportions.Height / 1.8f;
        var sockets = new Dictionary<string, Socket>
        {
            ["Back"] = new(Chest, new Vector3(0f, 0.08f, -0.15f) * scale),
            ["Chest"] = new(Chest, new Vector3(0f, 0.08f, 0.14f) * scale),
            ["Crown"] = new(Head, new Vector3(0f, skeleton.Proportions.Height - skeleton[Head].Y, 0f)),
        };
        AddPair("Palm", RightHand, (skeleton[RightFingers] - skeleton[RightHand]) * 0.8f);
        AddPair("Wrist", RightLowerArm, (skeleton[RightHand] - skeleton[RightLowerArm]) * 0.9f);
        AddPair("Sole", RightFoot, new Vector3(0f, -skeleton[RightFoot].Y, 0.06f * scale));
        return sockets;

        void AddPair(string name, HumanBone bone, Vector3 offset)
        {
            sockets.Add("Right" + name, new Socket(bone, offset));
            sockets.Add("Left" + name, new Socket(bone.Mirrored(), offset with { X = -offset.X }));
        }
    }
}
