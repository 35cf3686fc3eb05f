using System.Numerics;
using Skyline.Content.Characters;
using Skyline.Content.Characters.Clips;
using Skyline.Content.Combat.Weapons;
using Skyline.Engine.Animation;
using Skyline.Engine.Animation.Authoring;
using Skyline.Engine.Animation.Tweens;
using Skyline.Engine.Cameras;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Scenes;
using Skyline.Engine.Timeline;
using Skyline.Missions.Cutscenes.Providers;
using Skyline.Missions.Cutscenes.Rebinders;

namespace Skyline.Content.Cutscenes.Shared;

/// <summary>A character in a cutscene: what it does, and the views that frame it where it stands.</summary>
internal sealed class Actor : Mover
{
    private const float Fade = 0.25f;

    private readonly Role _role;
    private readonly AnimationTrack _animation;
    private readonly AnimatorAction _idle;

    public Actor(ShotList scene, Role role, Animator animator, Vector3 position, float heading, IClipSource idle)
        : base(scene, animator.Object.Parent!, position, heading)
    {
        _role = role;
        Animator = animator;
        _idle = new AnimatorAction(scene.Bake(idle)) { FadeIn = Fade };
        _animation = scene.Add(new AnimationTrack { Binding = animator, Cues = [(0f, _idle with { FadeIn = 0f })] });
    }

    public Animator Animator { get; }

    public required CharacterModel Model { get; init; }

    /// <summary>The unit that plays the part in the placeholder's stead, if any.</summary>
    public ICutsceneUnitProvider? LiveUnit { get; init; }

    private float Height => Animator.Skeleton.Proportions.Height;

    /// <summary>A clip that ends is followed by the idle; one that loops goes on until the next.</summary>
    public void Play(IClipSource clip, float at = 0f, float fade = Fade) =>
        _animation.Cues.Add((Scene.Start + at, new AnimatorAction(Scene.Bake(clip)) { FadeIn = fade }));

    public void Rest(float at = 0f) => _animation.Cues.Add((Scene.Start + at, _idle));

    public void Say(string line, IClipSource? gesture = null, float at = 0f)
    {
        Scene.Say(_role, line, at);
        if (gesture is not null)
        {
            Play(gesture, at);
        }
    }

    public void WalkTo(Vector3 position, float seconds, float at = 0f, IClipSource? gait = null)
    {
        Play(gait ?? LocomotionClips.Walk, at);
        MoveTo(position, seconds, at, Ease.Linear);
        Rest(at + seconds);
    }

    /// <summary>Falls from where it is and lands on one knee.</summary>
    public void DropTo(Vector3 position, float seconds, float at = 0f)
    {
        Play(JumpClips.Fall, at, fade: 0f);
        MoveTo(position, seconds, at, Ease.InQuad);
        Play(JumpClips.LandHard, at + seconds, fade: 0.05f);
    }

    /// <summary>Puts a prop on a bone from a moment of the current shot on, for so many seconds.</summary>
    public void Hold(SceneObject prop, HumanBone bone, Vector3 offset, float at = 0f, float seconds = float.PositiveInfinity)
    {
        Scene.Add(new ActivationTrack { Binding = prop, Clips = [new ClipSpan(Scene.Start + at, seconds)] });
        prop.SetParent(Animator.GetBone(bone), keepWorld: false);
        prop.LocalPosition = offset;
        if (LiveUnit is not null)
        {
            Scene.AddForHero(new GameObjectRebinder { UnitProvider = LiveUnit, Prop = prop, TargetBone = bone, Position = offset });
        }
    }

    /// <summary>Puts a prop into both hands, whichever hero's they are.</summary>
    public void Carry(SceneObject prop, float at = 0f, float seconds = float.PositiveInfinity)
    {
        Hold(prop, HumanBone.Chest, ActingClips.InHands, at, seconds);
        prop.Add<BetweenHands>();
    }

    /// <summary>Puts the rapier of the fight into its hand.</summary>
    public void HoldRapier(float seconds = float.PositiveInfinity)
    {
        var (rapier, palm) = (Scene.Props.Rapier(), Model.Socket("RightPalm"));
        Hold(rapier, palm.Bone, palm.Offset, seconds: seconds);
        rapier.LocalRotation = palm.Rotation * Maths.Euler(Armory.RapierTilt, 0f, 0f);
    }

    /// <summary>Lets a shot keep the live unit's chest in the middle.</summary>
    public VirtualCamera Aim()
    {
        var aim = Scene.CreateCamera("Aim");
        aim.LookAt = Animator.GetBone(HumanBone.Chest);
        Scene.AddForHero(new VirtualCameraLookAtRebinder
        {
            UnitProvider = LiveUnit!, TargetVirtualCamera = aim, CameraLookAtBone = HumanBone.Chest,
        });
        return aim;
    }

    /// <summary>Head and shoulders, from so many degrees to the right of where it faces.</summary>
    public CameraView CloseUp(float side) => View(side, distance: 1.15f, eye: 0.88f, target: 0.82f, fieldOfView: 32f);

    /// <summary>From the hips up.</summary>
    public CameraView Medium(float side) => View(side, distance: 1.6f, eye: 0.8f, target: 0.7f, fieldOfView: 36f);

    /// <summary>The whole figure, from below.</summary>
    public CameraView Full(float side) => View(side, distance: 2.2f, eye: 0.3f, target: 0.52f, fieldOfView: 40f);

    /// <summary>A figure that kneels.</summary>
    public CameraView Low(float side) => View(side, distance: 1.7f, eye: 0.5f, target: 0.38f, fieldOfView: 38f);

    /// <summary>From head to foot, as it falls to its knee.</summary>
    public CameraView Falling(float side) => View(side, distance: 1.9f, eye: 0.5f, target: 0.42f, fieldOfView: 38f);

    /// <summary>About where the game's camera stands, for a smooth hand-over.</summary>
    public CameraView Behind() => View(168f, distance: 2.5f, eye: 1.5f, target: 0.8f, fieldOfView: 54f);

    /// <summary>Past its shoulder, the right one for a positive side, at somebody else.</summary>
    public CameraView Over(Actor other, float side = 1f)
    {
        var direction = (other.Position - Position).Flat().Normalized();
        var eye = Position + (Maths.Up * 0.9f - direction * 0.95f + Vector3.Cross(Maths.Up, direction) * (0.55f * side)) * Height;
        return new CameraView(eye, other.Position + Maths.Up * (other.Height * 0.62f), 34f);
    }

    /// <summary>Sorts the cues, and returns to the idle wherever a clip ends before the next begins.</summary>
    internal void Finish()
    {
        var cues = _animation.Cues.OrderBy(static cue => cue.Time).ToList();
        _animation.Cues.Clear();
        foreach (var (index, cue) in cues.Index())
        {
            _animation.Cues.Add(cue);
            var end = cue.Time + cue.Action!.Length - 0.05f;
            if (cue.Action.Motion.Clips[0] is { Loops: false, HoldsLastPose: false }
                && (index + 1 == cues.Count || cues[index + 1].Time > end))
            {
                _animation.Cues.Add((end, _idle));
            }
        }
    }

    private CameraView View(float side, float distance, float eye, float target, float fieldOfView)
    {
        var direction = Vector3.Transform(Maths.Forward, Maths.Euler(0f, Heading + side, 0f));
        return new CameraView(Position + (direction * distance + Maths.Up * eye) * Height, Position + Maths.Up * (target * Height),
            fieldOfView);
    }
}
