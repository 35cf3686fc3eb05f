using System.Numerics;
using Skyline.Engine.Animation;
using static Skyline.Engine.Animation.HumanBone;

namespace Skyline.ClipStrips;

/// <summary>Renders frames of clips as filmstrips, front and side view, for judging them by eye.</summary>
internal static class FilmstripRenderer
{
    private const int Scale = 88;
    private const int Cell = 150;
    private const int Row = 205;

    private static readonly Vector3 Skin = new(0.93f, 0.72f, 0.56f);
    private static readonly Vector3 Trunk = new(0.45f, 0.50f, 0.60f);
    private static readonly Vector3 LeftTint = new(0.20f, 0.62f, 0.64f);
    private static readonly Vector3 RightTint = new(0.95f, 0.58f, 0.25f);

    private static readonly (HumanBone From, HumanBone To, float FromRadius, float ToRadius)[] Flesh =
    [
        (Hips, Spine, 0.125f, 0.11f), (Spine, Chest, 0.11f, 0.135f), (Chest, Neck, 0.135f, 0.06f),
        (RightShoulder, RightUpperArm, 0.07f, 0.07f), (RightUpperArm, RightLowerArm, 0.062f, 0.046f),
        (RightLowerArm, RightHand, 0.046f, 0.032f), (RightHand, RightFingers, 0.034f, 0.034f), (RightHand, RightIndex, 0.034f, 0.03f),
        (RightFingers, RightFingersTip, 0.026f, 0.022f), (RightIndex, RightIndexTip, 0.022f, 0.02f),
        (RightUpperLeg, RightLowerLeg, 0.095f, 0.058f), (RightLowerLeg, RightFoot, 0.056f, 0.038f), (RightFoot, RightToes, 0.042f, 0.034f),
    ];

    /// <summary>One row per clip, with frames spread evenly from its first pose to its last.</summary>
    public static void Draw(string path, IReadOnlyList<SkeletalClip> clips, int moments = 12)
    {
        var canvas = new CapsuleCanvas(Cell * moments, Row * 2 * clips.Count, Scale);
        var pose = new Pose(new Skeleton());
        for (var c = 0; c < clips.Count; c++)
        {
            var ground = Row * 2 * c + Row - 16;
            canvas.Line(ground, 150);
            canvas.Line(ground + Row, 150);
            canvas.Line(ground + Row + 14, 40);
            for (var i = 0; i < moments; i++)
            {
                clips[c].Sample(pose, clips[c].Length * i / (moments - (clips[c].Loops ? 0 : 1)));
                Draw(canvas, pose, new Vector2(Cell * i + Cell / 2, ground));
            }
        }

        canvas.Save(path);
    }

    /// <summary>The front view, and below it the side view facing right.</summary>
    private static void Draw(CapsuleCanvas canvas, Pose pose, Vector2 at)
    {
        Body(canvas, pose, at, static p => new Vector3(-p.X, p.Y, -p.Z));
        Body(canvas, pose, at + new Vector2(0f, Row), static p => new Vector3(p.Z, p.Y, p.X));
    }

    private static void Body(CapsuleCanvas canvas, Pose pose, Vector2 at, Func<Vector3, Vector3> view)
    {
        foreach (var (from, to, fromRadius, toRadius) in Flesh)
        {
            Part(from, to, from < RightShoulder ? Trunk : RightTint);
            if (from >= RightShoulder)
            {
                Part(from.Mirrored(), to.Mirrored(), LeftTint);
            }

            void Part(HumanBone a, HumanBone b, Vector3 tint) =>
                canvas.Capsule(at, view(pose.ModelPositions[(int)a]), view(pose.ModelPositions[(int)b]), fromRadius, toRadius, tint);
        }

        var head = pose.ModelRotations[(int)Head];
        var brow = pose.ModelPositions[(int)Head] + Vector3.Transform(new Vector3(0f, 0.08f, 0f), head);
        canvas.Capsule(at, view(pose.ModelPositions[(int)Neck]), view(pose.ModelPositions[(int)Head]), 0.055f, 0.06f, Skin);
        canvas.Capsule(at, view(brow), view(brow), 0.105f, 0.105f, Skin);
        var nose = brow + Vector3.Transform(new Vector3(0f, -0.01f, 0.10f), head);
        canvas.Capsule(at, view(nose), view(nose), 0.025f, 0.025f, Skin * 0.6f);
    }
}
