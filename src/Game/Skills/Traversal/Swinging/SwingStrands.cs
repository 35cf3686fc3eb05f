using System.Numerics;
using Skyline.Engine.Animation;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Scenes;
using Skyline.Movement.Anchors;
using Skyline.Presentation.Webs;
using Skyline.Services.Audio;
using Skyline.Units;
using Skyline.Utilities.Tweens;

namespace Skyline.Skills.Traversal.Swinging;

/// <summary>The strands from the swinging hand to the anchor.</summary>
internal sealed class SwingStrands(IUnit unit, WebSwingingSkillModel data, IWebSpawner webSpawner)
{
    /// <summary>Seconds in which a hold in the open sky unfolds, and folds up again.</summary>
    private const float UnfoldTime = 0.2f;

    private readonly List<IWebRenderer> _webSet = [];
    private SceneObject? _webTargetObject;

    /// <summary>Returns the seconds until the hand holds the strand.</summary>
    public float Shoot(WebSwingPoint hold)
    {
        var isLeft = hold.Hand == WebSwingHand.Left;
        var shot = isLeft ? data.LeftHandWebRelease : data.RightHandWebRelease;
        var seconds = data.ShowWebSpawnAnimation ? unit.Animator.SetTrigger(shot) : 0f;
        unit.Animator.CreateAndPlayEffect(isLeft ? data.WebShootLeftHandEffect : data.WebShootRightHandEffect);
        GlobalAudioPlayer.PlaySFX(data.WebShootSound);
        foreach (var strand in _webSet)
        {
            strand.Destroy();
        }

        _webSet.Clear();
        DestroyAnchor();
        _webTargetObject = Runtime.Current.Scenes.Add(new SceneObject("SwingTargetObject") { Position = hold.Position });
        var hand = unit.Animator.GetBone(isLeft ? HumanBone.LeftHand : HumanBone.RightHand) ?? unit.Body.Transform!;
        foreach (var web in data.WebSet)
        {
            var strand = webSpawner.Spawn(web.Spawn, web.Destroy);
            strand.Shoot(hand, _webTargetObject);
            _webSet.Add(strand);
        }

        if (hold.IsInAir && data.AirHoldPrefab is { } prefab)
        {
            var rotation = Maths.LookRotation(unit.Body.Forward.Flat());
            var airHold = Runtime.Current.Scenes.Instantiate(prefab, hold.Position, rotation, _webTargetObject).Object;
            airHold.LocalScale = Vector3.Zero;
            airHold.StartScaling(Vector3.One, UnfoldTime);
        }

        return seconds;
    }

    /// <summary>Lets the strands fade.</summary>
    public void Despawn()
    {
        foreach (var strand in _webSet)
        {
            strand.Destroy(data.WebLifetime);
        }

        _webSet.Clear();
    }

    public void DestroyAnchor()
    {
        if (_webTargetObject is { } anchor)
        {
            anchor.StartScaling(Vector3.Zero, UnfoldTime).Completed += anchor.Destroy;
            _webTargetObject = null;
        }
    }
}
