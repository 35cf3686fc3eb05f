using System.Numerics;
using Skyline.Ai;
using Skyline.Engine.Core.Numerics;
using Skyline.Units;
using Skyline.Units.Attributes;
using Skyline.Units.Creation;
using Skyline.Units.Presets;

namespace Skyline.Content.City;

/// <summary>A few fighters who go for the hero one at a time. Some time after their defeat others take their corner.</summary>
public sealed class StreetGang(
    IUnitFactory unitFactory, BotsBrainId brain, EnemyGroupId group, Vector3 corner, IReadOnlyList<UnitPreset> kinds)
{
    /// <summary>How far from the middle of the corner each of them waits.</summary>
    private const float Spread = 2.2f;

    /// <summary>Seconds for which a beaten gang stays away at least.</summary>
    private const float Absence = 40f;

    /// <summary>Nobody is seen to appear from so far away.</summary>
    private const float OutOfSight = 120f;

    private readonly List<IUnit> _members = [];
    private float _beatenFor;

    public void Tick(IUnit hero, float seconds)
    {
        // One in each frame, because the hero may be in full swing elsewhere.
        if (_members.Count < kinds.Count)
        {
            Join();
        }
        else if (!_members.Exists(IsFit) && (_beatenFor += seconds) > Absence && Vector3.Distance(hero.Body.Position, corner) > OutOfSight)
        {
            Disband();
        }
    }

    private static bool IsFit(IUnit member) => member.IsExist && !UnitUtils.HasAnyAttribute(member, UnitAttributesUtility.DeadAttributes);

    private void Join()
    {
        var facing = Maths.Euler(0f, 360f * _members.Count / kinds.Count, 0f);
        var place = corner - Vector3.Transform(Maths.Forward * Spread, facing);
        var member = unitFactory.SpawnEnemy(kinds[_members.Count], place, facing, brain, group, activateGameObject: true);
        member.IsActive = true;
        member.Body.Transform!.Require<EnemyController>().EnableAI = true;
        _members.Add(member);
    }

    private void Disband()
    {
        _members.ForEach(static member => member.Body.Destroy());
        _members.Clear();
        _beatenFor = 0f;
    }
}
