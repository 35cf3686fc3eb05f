using System.Numerics;
using Skyline.Combat.Damage;
using Skyline.Combat.Weapons;
using Skyline.Engine.Core.Injection;
using Skyline.Engine.Physics;
using Skyline.Engine.Scenes;
using Skyline.Presentation.Animation;
using Skyline.Skills.Framework.Passive;
using Skyline.Tests.Units;
using Skyline.TestSupport;
using Skyline.Units;
using Skyline.Units.Attributes;

namespace Skyline.Tests.Combat.Weapons;

public sealed class WeaponsManagerTests : UnitTest
{
    private readonly SceneObject _hand;
    private readonly StubUnit _unit;
    private readonly WeaponsManager _weapons = new();

    public WeaponsManagerTests()
    {
        _hand = Game.Scenes.Add(new SceneObject("Hand") { Position = Vector3.UnitY });
        _unit = NewUnit(parts: _weapons);
        Dummy.Set(_unit.Animator, nameof(IUnitAnimator.GetBone), _hand);
        Dummy.Set(_unit.CombatManager, nameof(ICombatManager.PassiveSkills), Dummy.Of<IPassiveSkillsManager>());
        _weapons.ReplaceWeapon += (weapon, before) => Story.Add($"{before?.Preset?.Id}>{weapon.Preset?.Id}");
        _weapons.Dropped += weapon => Story.Add($"dropped {weapon.Preset?.Id}");
    }

    [Fact]
    public void The_weapon_taken_up_last_is_the_one_in_use()
    {
        _weapons.EquipWeapon(Preset("Bat"));
        _weapons.EquipWeapon(Preset("Pistol", WeaponType.Range));
        Assert.Equal(">Bat Bat>Pistol", Told());
        var pistol = _weapons.CurrentWeapon!;
        Assert.Equal((_hand, true, false), (pistol.Object.Parent, pistol.RigidBody.IsKinematic, pistol.BodyCollider.IsEnabled));
        Assert.True(_unit.State.Attributes.Has(UnitAttributesUtility.EquippedRangeWeapon));

        Assert.Same(pistol, _weapons.DropCurrentWeapon(destroy: false, new Vector3(0f, 3f, 0f), startTriggers: true));
        Assert.Equal("dropped Pistol", Told());
        Assert.Equal((null, 3f, true), (pistol.Object.Parent, pistol.RigidBody.Velocity.Y, pistol.BodyCollider.IsEnabled));
        Assert.Equal("Bat", _weapons.CurrentWeapon!.Preset!.Id);
        Assert.False(_unit.State.Attributes.Has(UnitAttributesUtility.EquippedRangeWeapon));

        _weapons.EquipWeapon(pistol);
        Assert.False(pistol.IsAlive);
        Assert.Equal("Pistol", _weapons.CurrentWeapon!.Preset!.Id);
    }

    [Fact]
    public void A_weapon_brings_its_own_stance_and_skills()
    {
        var trick = new Trick();
        var skills = _unit.CombatManager.PassiveSkills;
        _weapons.EquipWeapon(Preset("Bat", skill: trick));
        Assert.Equal($"Add({trick})", Dummy.Calls(skills));
        Assert.Contains("SetWeaponType(Right, True)", Dummy.Calls(_unit.Animator));

        Assert.Null(_weapons.DropCurrentWeapon(destroy: true, default, startTriggers: false));
        Assert.Equal($"Remove({trick})", Dummy.Calls(skills));
        Assert.Null(_weapons.DropCurrentWeapon(destroy: true, default, startTriggers: false));
    }

    private static WeaponPreset Preset(string name, WeaponType type = WeaponType.Melee, PassiveSkillModel? skill = null) => new(name)
    {
        WeaponType = type,
        UseWeaponSettings = skill is not null,
        SettingsForUnit = new WeaponUnitSettings { PassiveSkills = skill is null ? [] : [skill] },
        WeaponRightHand = new Template<WeaponController>(name, () =>
        {
            var weapon = new SceneObject(name);
            weapon.Add<PhysicsBody>();
            weapon.Add(new BoxCollider { Size = new Vector3(0.1f, 0.1f, 0.8f) });
            weapon.Add(new SphereCollider { Radius = 1f, IsTrigger = true });
            weapon.Add<MeleeWeapon>();
            return weapon;
        }),
    };

    private sealed class Trick : PassiveSkillModel
    {
        public override IPassiveSkill CreateSkill(IUnit unit, Container container) => throw new NotSupportedException();
    }
}
