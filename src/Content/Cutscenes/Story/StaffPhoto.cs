using System.Numerics;
using Skyline.Content.City;
using Skyline.Content.Cutscenes.Shared;
using Skyline.Content.Enemies.Bazooka;
using Skyline.Content.Enemies.Bolter;
using Skyline.Content.Enemies.Thrower;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Missions.Phases;

namespace Skyline.Content.Cutscenes.Story;

/// <summary>The picture gets taken after all, with the staff on the ground.</summary>
internal sealed class StaffPhoto : CutsceneDefinition
{
    private static readonly UnitId[] Others = [ThrowerDefinition.Id, BolterDefinition.Id, BazookaDefinition.Id];

    internal override SpawnPointId Place => Places.FerrySquare.Arena();

    internal override float? Ending => 3f;

    internal override void Direct(ShotList scene)
    {
        // Whoever has just been beaten would lie beside his double.
        Array.ForEach<UnitId>([.. Role.Staff.Select(static role => new UnitId(role.Appearance)), .. Others], scene.Hide);
        var hero = scene.Hero(new(0f, 0f, -0.6f), heading: 180f);
        foreach (var (index, role) in Role.Staff.Index())
        {
            var side = index % 2 * 2 - 1;
            var place = new Vector3(side * (1.3f + index / 2 * 1.15f), 0f, 0.2f + index / 2 % 2 * 0.9f);
            scene.Extra(role, place, 180f - side * 14f, ActingClips.Slump);
        }

        scene.Shot(3f, SayCheese.Lens, to: SayCheese.Lens);
        hero.Play(ActingClips.Boast, at: 0.3f);
        SayCheese.TakePicture(scene, at: 1.1f);

        // The picture freezes after the flash, like a photograph.
        scene.Title("caption", at: 1.4f);
        scene.SlowMotion(1.5f, 1.7f, speed: 0.03f);
    }
}
