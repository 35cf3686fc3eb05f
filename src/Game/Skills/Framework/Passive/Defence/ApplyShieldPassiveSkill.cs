using System.Numerics;
using Skyline.Engine.Animation;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Reactive;
using Skyline.Engine.Rendering;
using Skyline.Engine.Scenes;
using Skyline.Presentation.Links;
using Skyline.Units;
using Skyline.Units.Attributes;
using Skyline.Units.Events;
using Skyline.Utilities.Coroutines;

namespace Skyline.Skills.Framework.Passive.Defence;

/// <summary>An aura that shields every ally inside a sphere and links it to the giver by a cable while its shield holds.</summary>
public sealed class ApplyShieldPassiveSkill(ApplyShieldModel model, IUnit unit, IVisualLinkService visualLinkService)
    : AbstractPassiveSkill<ApplyShieldModel>(model, unit)
{
    private readonly ShieldModel _shieldCopy = model.ShieldTemplate.CopyWithUniqueKey();
    private readonly List<UnitLinkData> _alliesWithinSphere = [];
    private SceneObject? _sphere;

    protected override void EnableOnUnit()
    {
        var sphere = new SceneObject("RangeSphere") { LocalScale = new Vector3(Model.Radius) };
        sphere.Add(new MeshRenderer(Model.SphereMesh, Model.SphereRangeMaterial) { CastsShadow = false });
        _sphere = Runtime.Current.Scenes.Add(sphere, Unit.Body.Transform);
    }

    protected override void DisableOnUnit()
    {
        while (_alliesWithinSphere.Count > 0)
        {
            Withdraw(_alliesWithinSphere[^1].Unit);
        }

        _sphere?.Destroy();
    }

    protected override void OnTick(float step)
    {
        if (!IsActive)
        {
            return;
        }

        var allies = Unit.CombatManager.Allies;
        for (var i = 0; i < allies.Count; i++)
        {
            if (IsInside(allies[i]) && Find(allies[i]) is null)
            {
                Grant(allies[i]);
            }
        }

        for (var i = _alliesWithinSphere.Count - 1; i >= 0; i--)
        {
            if (_alliesWithinSphere[i].Unit is var ally && !(IsInside(ally) && allies.Contains(ally)))
            {
                Withdraw(ally);
            }
        }
    }

    private bool IsInside(IUnit ally) => Vector3.DistanceSquared(Unit.Body.Position, ally.Body.Position) < Model.Radius * Model.Radius;

    private UnitLinkData? Find(IUnit ally)
    {
        foreach (var entry in _alliesWithinSphere)
        {
            if (entry.Unit == ally)
            {
                return entry;
            }
        }

        return null;
    }

    private void Grant(IUnit ally)
    {
        var entry = new UnitLinkData(ally);
        _alliesWithinSphere.Add(entry);
        if (UnitUtils.HasAttribute(ally, UnitAttributesUtility.IgnoreShield))
        {
            return;
        }

        ally.Body.OnUnitDisable += Withdraw;
        ally.Events.Subscribe<UnitDeathSignal>(OnAllyDied);
        entry.Subscription = ally.State.AbsorbHealth.Subscribe(amount => SetLinked(entry, amount > 0f));
        entry.Granting.Start(
            CoroutineExtention.WaitAndStart(Model.AddShieldDelay, () => ally.CombatManager.PassiveSkills.Add(_shieldCopy)));
    }

    private void OnAllyDied(UnitDeathSignal signal) => Withdraw(signal.Unit);

    private void Withdraw(IUnit ally)
    {
        if (Find(ally) is not { } entry)
        {
            return;
        }

        _alliesWithinSphere.Remove(entry);
        entry.Granting.Stop();
        entry.Subscription?.Dispose();
        ally.Body.OnUnitDisable -= Withdraw;
        ally.Events.Unsubscribe<UnitDeathSignal>(OnAllyDied);
        SetLinked(entry, false);
        ally.CombatManager.PassiveSkills.Remove(_shieldCopy);
    }

    private void SetLinked(UnitLinkData entry, bool isLinked)
    {
        if (!isLinked && entry.Link is { } link)
        {
            visualLinkService.Despawn(link);
            entry.Link = null;
        }
        else if (isLinked && entry.Link is null
            && Unit.Animator.GetBone(HumanBone.Head) is { } from && entry.Unit.Animator.GetBone(HumanBone.Chest) is { } to)
        {
            entry.Link = visualLinkService.Spawn(from, to, Model.VisualLinkConfig);
        }
    }

    /// <summary>Everything that was set up for one ally, so that it can be undone.</summary>
    private sealed class UnitLinkData(IUnit unit)
    {
        public IUnit Unit { get; } = unit;

        public CoroutineContainer Granting { get; } = new();

        public IDisposable? Subscription { get; set; }

        public IVisualLinkData? Link { get; set; }
    }
}
