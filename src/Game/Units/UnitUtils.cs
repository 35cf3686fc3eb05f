/*
 * Answers questions about units and makes small changes to them, keeping no changeable state of
 * its own. Layers, physics and frame time come from Runtime.Current, so a runtime must be current
 * before they are used. Turning to an enemy goes from TryTurnToClosestEnemy through the check of
 * the last attack's targets to GetClosestUnit, which splits distances into forward and sideways
 * parts. SetDistanceThreat and StartThreatAnimation both set threat through
 * SetAttackThreatProgress. The methods that return an IEnumerator do nothing until a coroutine
 * advances them.
 */
using System.Collections;
using System.Numerics;
using Skyline.Combat.Damage;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Coroutines;
using Skyline.Engine.Physics;
using Skyline.Engine.Scenes;
using Skyline.Presentation.Animation;
using Skyline.Units.Attributes;
using Skyline.Units.Bodies;
using Skyline.Units.Detection;
using Skyline.Units.States;
using Skyline.Units.Stats;
using Skyline.Utilities.Geometry;

namespace Skyline.Units;

/// <summary>Unit helpers: layers, distances, facing, targets and threat.</summary>
public static class UnitUtils
{
    /// <summary>The threat of an attack that has just begun.</summary>
    public const float MinimalThreat = 0.4f;

    /// <summary>The tag of the player's object.</summary>
    public const string PlayerTag = "Player";

    /// <summary>
    /// Degrees to either side of forward, so the whole cone spans 120.
    /// </summary>
    private const float FacingAngle = 60f;

    private static readonly UnitAttribute[] FlightAttributes = [UnitAttributesUtility.FloatInAir, UnitAttributesUtility.GlidingInAir];
    private static readonly UnitAttribute[] WallAttributes = [UnitAttributesUtility.WallRunning, UnitAttributesUtility.BeginWallRunning];

    public static int DefaultLayer => Layer(WorldLayers.Default);

    public static int WeaponLayer => Layer(WorldLayers.Weapon);

    public static int SkillLayer => Layer(WorldLayers.SkillUsing);

    public static int PlayerLayer => Layer(WorldLayers.Player);

    public static int EnemyLayer => Layer(WorldLayers.Enemy);

    public static int EnemyTriggerLayer => Layer(WorldLayers.EnemyTrigger);

    public static int StageLayer => Layer(WorldLayers.Stage);

    public static int EnvironmentLayer => Layer(WorldLayers.Environment);

    public static int EnvironmentDecorLayer => Layer(WorldLayers.EnvironmentDecor);

    public static int AreaLayer => Layer(WorldLayers.AreaCollider);

    public static int ProjectileLayer => Layer(WorldLayers.Projectile);

    public static int IgnoreRaycastLayer => Layer(WorldLayers.IgnoreRays);

    public static int OutOfStageLayer => Layer(WorldLayers.OutOfStage);

    public static int TransparentUnitLayer => Layer(WorldLayers.TransparentUnit);

    public static int DebrisLayer => Layer(WorldLayers.Debris);

    public static int CarObjectLayer => Layer(WorldLayers.Car);

    public static int CarStopSignalLayer => Layer(WorldLayers.CarStopSignal);

    public static int EnemyDetectableObjectLayer => Layer(WorldLayers.EnemyDetectableObject);

    public static int InteractionLayer => Layer(WorldLayers.Interaction);

    public static int SensorLayer => Layer(WorldLayers.Sensor);

    public static int WebInteractionLayer => Layer(WorldLayers.WebInteraction);

    public static int DistrictLockerDamageSurfaceLayer => Layer(WorldLayers.DistrictLockerDamageSurface);

    /// <summary>The solid layers.</summary>
    public static LayerMask EnvironmentLayers => Layers(WorldLayers.Environment, WorldLayers.Stage, WorldLayers.AreaCollider);

    /// <summary>Whether the player collides with small things such as lamps and benches.</summary>
    public static void SetDecorCollisions(bool areEnabled) =>
        Runtime.Current.Physics.Layers.SetCollision(PlayerLayer, EnvironmentDecorLayer, areEnabled);

    /// <summary>
    /// Like the other Use methods, this doesn't remember the layer it replaces. RestoreLayer works
    /// out the normal one from the team instead.
    /// </summary>
    public static void UseSkillLayer(IUnitBody body) => SetLayer(body, SkillLayer);

    public static void UseProjectileLayer(IUnitBody body) => SetLayer(body, ProjectileLayer);

    public static void UseIgnoreRaycastLayer(IUnitBody body) => SetLayer(body, IgnoreRaycastLayer);

    public static void UseOutOfStageLayer(IUnitBody body) => SetLayer(body, OutOfStageLayer);

    public static void UseTransparentLayer(IUnitBody body) => SetLayer(body, TransparentUnitLayer);

    /// <summary>
    /// Neutral units go to the player's layer, just like the player's own.
    /// </summary>
    public static void RestoreLayer(IUnitBody unitBody, UnitType team) =>
        SetLayer(unitBody, team == UnitType.Enemy ? EnemyLayer : PlayerLayer);

    /// <summary>
    /// Checks existence before touching the body, so a delayed restore may be called on a unit that
    /// has been destroyed since.
    /// </summary>
    public static void RestoreLayer(IUnit unit)
    {
        if (unit.IsExist)
        {
            RestoreLayer(unit.Body, unit.Team);
        }
    }

    /// <summary>0 if either unit is destroyed, as for all distances here.</summary>
    public static float DistanceBetweenCenters(IUnit? unit, IUnit? target) =>
        AreThere(unit, target) ? Vector3.Distance(unit!.Body.Position, target!.Body.Position) : 0f;

    /// <summary>Below 0 where the bodies overlap.</summary>
    public static float DistanceBetweenColliders(IUnit? unit, IUnit? target) =>
        AreThere(unit, target) ? DistanceBetweenCenters(unit, target) - unit!.Body.Radius - target!.Body.Radius : 0f;

    /// <summary>The same as <see cref="DistanceBetweenColliders"/>.</summary>
    public static float DistanceToCollider(IUnit? unit, IUnit? target) => DistanceBetweenColliders(unit, target);

    public static float HorizontalDistanceBetweenCenters(IUnit? unit, IUnit? target) =>
        AreThere(unit, target) ? (target!.Body.Position - unit!.Body.Position).Flat().Length() : 0f;

    /// <summary>
    /// Also falls below 0 where the bodies overlap as seen from above: centers 1 apart on the
    /// ground with radii 0.6 and 0.5 give -0.1, whatever their difference in height.
    /// </summary>
    public static float HorizontalDistanceToCollider(IUnit? unit, IUnit? target) =>
        AreThere(unit, target) ? HorizontalDistanceBetweenCenters(unit, target) - unit!.Body.Radius - target!.Body.Radius : 0f;

    /// <summary>How far an enemy is off the line ahead and behind, 0 to 90 degrees.</summary>
    public static float GetDirectionAngle(IUnit unit, IUnit enemy)
    {
        // Folds the angle at 90 degrees: 30 stays 30, 150 becomes 30 and 180 becomes 0. An enemy
        // behind thus counts like one ahead, and the sine and cosine taken from the result don't
        // turn negative.
        var angle = Maths.Angle(unit.Body.Forward, enemy.Body.Position - unit.Body.Position) % 180f;
        return angle >= 90f ? 180f - angle : angle;
    }

    /// <summary>
    /// A size without a side: an enemy 10 away at 30 degrees gives 5, on the left as on the right.
    /// </summary>
    public static float GetSideDistance(IUnit unit, IUnit enemy) =>
        DistanceBetweenCenters(unit, enemy) * MathF.Sin(GetDirectionAngle(unit, enemy) * Maths.DegreesToRadians);

    /// <summary>
    /// Positive for enemies behind as well: 10 away gives 5 both at 60 and at 120 degrees.
    /// </summary>
    public static float GetForwardDistance(IUnit unit, IUnit enemy) =>
        DistanceBetweenCenters(unit, enemy) * MathF.Cos(GetDirectionAngle(unit, enemy) * Maths.DegreesToRadians);

    /// <summary>
    /// Measured between centers, so the body radii count as part of the distance. A destroyed unit
    /// counts as 0 away, so a caller that must rule it out has to check first, as
    /// HasAttackedTargetsNearUnit does.
    /// </summary>
    public static bool IsTargetInCorrectRange(IUnit unit, IUnit enemy, Vector2 validRange) =>
        validRange.IsBetween(DistanceBetweenCenters(unit, enemy));

    /// <summary>
    /// Existence is checked before the position is read. The direction isn't flattened, so a target
    /// high above can fall outside the angle even when it is straight ahead on the ground.
    /// </summary>
    public static bool IsFacingToTarget(IUnit unit, SceneObject? target) =>
        target.Exists() && Maths.Angle(unit.Body.Forward, (target.Position - unit.Body.Position).Normalized()) <= FacingAngle;

    /// <summary>
    /// Evaluated while it is enumerated, not a snapshot: each pass reads EnemyAround and the dead
    /// attributes anew.
    /// </summary>
    public static IEnumerable<IUnit> GetAliveTargets(IUnit unit) =>
        unit.CombatManager.EnemyAround.Where(
            static enemy => enemy is not null && !HasAnyAttribute(enemy, UnitAttributesUtility.DeadAttributes));

    /// <summary>The nearest target along the facing axis; melee has a limited reach to the sides.</summary>
    public static IUnit? GetClosestUnit(IUnit unit, bool isRange)
    {
        var reach = unit.Stats.GetStaticStat(StaticStatsUtility.ATTACK_Z_RANGE);
        IUnit? closest = null;
        var least = float.MaxValue;
        foreach (var enemy in GetAliveTargets(unit))
        {
            var distance = GetForwardDistance(unit, enemy);
            // Ranked by forward distance alone. An enemy 10 away at 80 degrees is about 1.7 ahead
            // and 9.8 to the side, so for a ranged attack it beats one that is 3 straight ahead,
            // while a melee reach of 1 rules it out. Of equal distances the first one found stays.
            if (distance < least && (isRange || GetSideDistance(unit, enemy) <= reach))
            {
                closest = enemy;
                least = distance;
            }
        }

        return closest;
    }

    public static bool HasAttackedTargetsNearUnit(IUnit unit, Vector2 validRange)
    {
        // Targets is null while no attack has been recorded, which gives an empty loop and false.
        foreach (var target in unit.Stats.LastAttack.Targets ?? [])
        {
            // Existence comes first because the two checks after it read the target's body.
            if (target is { IsExist: true }
                && IsFacingToTarget(unit, target.Body.Transform)
                && IsTargetInCorrectRange(unit, target, validRange))
            {
                return true;
            }
        }

        return false;
    }

    /// <summary>Turns to the closest enemy, unless the unit still faces whom it attacked last.</summary>
    public static IUnit? TryTurnToClosestEnemy(IUnit unit, Vector2 validRange, bool isRange)
    {
        // Null tells the caller that no turn was made: nobody is around, a target of the last
        // attack is still in front and in range, or, further down, GetClosestUnit found nobody.
        if (unit.CombatManager.EnemyAround.Count == 0 || HasAttackedTargetsNearUnit(unit, validRange))
        {
            return null;
        }

        var enemy = GetClosestUnit(unit, isRange);
        if (enemy is not null)
        {
            unit.Movement.LookAtTarget(enemy.Body.Position, ignoreState: true);
        }

        return enemy;
    }

    /// <summary>One entry for each collider of a unit.</summary>
    public static List<IUnit> GetTargetsInSphere(Vector3 position, float radius, IReadOnlyList<IUnit> excludedTargets)
    {
        // The buffer's size is the limit: at most 64 colliders are reported, and only the first
        // ones, up to the returned count, are filled.
        var colliders = new Collider[64];
        var mask = Layers(WorldLayers.Enemy, WorldLayers.Player);
        var count = Runtime.Current.Physics.OverlapSphere(position, radius, mask, colliders, withTriggers: false);
        var units = new List<IUnit>();
        foreach (var collider in colliders.AsSpan(0, count))
        {
            // Colliders whose object carries no unit are skipped. Nothing removes duplicates, so a
            // caller that acts once on each unit has to do that itself.
            if (collider.Object.Get<IUnit>() is { } unit && !excludedTargets.Contains(unit))
            {
                units.Add(unit);
            }
        }

        return units;
    }

    /// <summary>The colliders in a damage's hitbox at a position.</summary>
    public static int GetCollidersInDamageArea(
        IUnit unit, DamageObject damage, LayerMask hitLayers, Span<Collider> results, Vector3 unitPosition)
    {
        // The body must have a transform. Facing, rotation and scale are taken from it as it is
        // now, while the position is the caller's, so the hitbox can be tested where the unit
        // isn't standing. Only the X scale is used, for the offset and the size alike. The return
        // value is the number of entries filled in the results.
        var body = unit.Body.Transform!;
        var scale = body.LocalScale.X;
        var center = damage.Collider.GetPosition(unitPosition, scale, unit.Body.Forward);
        return Runtime.Current.Physics.OverlapBox(
            center, damage.Collider.GetSize(scale), body.Rotation, hitLayers, results, withTriggers: false);
    }

    /// <summary>
    /// The scale becomes the vector's length: 3 gives a vector 3 long. A difference in height is
    /// part of the direction.
    /// </summary>
    public static Vector3 DirectionTo(IUnit unit, IUnit enemy, float scale = 1f) =>
        (enemy.Body.Position - unit.Body.Position).Normalized() * scale;

    /// <summary>
    /// Both radii are added so that the bodies just touch: with 0.5 and 0.6 the unit's center lands
    /// 1.1 behind the target's.
    /// </summary>
    public static Vector3 GetBehindBackPosition(IUnit unit, IUnit target) =>
        target.Body.Position - target.Body.Forward * (unit.Body.Radius + target.Body.Radius);

    /// <summary>Interpolates a body's position from the start (0) to the target (1).</summary>
    public static void SetPosition(IUnitBody body, Vector3 startPosition, Vector3 targetPosition, float state) =>
        body.ForceMoveTo(Vector3.Lerp(startPosition, targetPosition, Math.Clamp(state, 0f, 1f)));

    /// <summary>Keeps the speed and the vertical velocity, but redirects the rest to where the unit faces.</summary>
    public static void TurnVelocityToForward(IUnit unit, Vector3 velocity)
    {
        // Finds the turn about the vertical axis that brings the flat velocity onto the facing. A
        // rotation about that axis changes neither the length nor the vertical part, which is why
        // the whole velocity can be rotated at once.
        var angle = Maths.SignedAngle(velocity.Flat(), unit.Body.Forward, Maths.Up);
        unit.Body.Velocity = Vector3.Transform(velocity, Maths.Euler(0f, angle, 0f));
    }

    /// <summary>Lets the player steer in the air, for one frame.</summary>
    public static void RotateByInput(IUnit unit, Vector2 stickDirection, SceneObject? camera, float rotateSpeed)
    {
        if (!unit.IsExist || unit.Body.Transform is not { } body || HasAttribute(unit, UnitAttributesUtility.BlockAirControls))
        {
            return;
        }

        var stick = stickDirection.ToVector3();
        // Adding two vectors of length 1 points halfway between them, so a stick direction at
        // right angles to the camera's gives a course 45 degrees from both. With the stick at rest
        // the unit's facing takes its place and is drawn towards the camera's. Without a camera
        // the second vector is zero and changes nothing.
        var direction = (stick.IsZero() ? unit.Body.Forward : stick.Normalized()) + GetCameraDirection(camera);
        // Scaled by the frame time, so that the turning speed doesn't depend on the frame rate.
        var step = Runtime.Current.Clock.FrameTime * rotateSpeed;
        var rotation = Maths.RotateTowards(body.LocalRotation, Maths.LookRotation(direction), step);
        body.LookAt(body.Position + Vector3.Transform(Maths.Forward, rotation));
    }

    public static Vector3 GetCameraDirection(SceneObject? camera) => camera.Exists() ? camera.Forward.Flat().Normalized() : Vector3.Zero;

    /// <summary>Rotates the body to its model's facing.</summary>
    public static void ResetSkinLookDirection(IUnit? unit)
    {
        if (unit?.Body.Transform is not { } body || unit.Animator?.SkinTransform is not { } skin
            || unit.State is { IsClimbing: true } or { PrepareForClimbing: true } or { IsWallRunning: true }
                or { PrepareForWallRunning: true } or { WallRunningJumping: true })
        {
            return;
        }

        // The model's facing has to be read before its local rotation is cleared. The model turns
        // along with the body, so one that was 30 degrees off would now be 60 off the old facing
        // until the next line aligns it with the body.
        body.Forward = skin.Forward;
        skin.LocalRotation = Quaternion.Identity;
    }

    /// <summary>What a unit keeps when its body is replaced or revived.</summary>
    public static UnitAttribute[] GetLastingAttributes(IUnit unit) =>
        [.. unit.Settings.AttributesToSaveForCharacter.Where(unit.State.Attributes.Has)];

    /// <summary>Gives a hero to the player, or takes him away.</summary>
    public static void SetControl(IUnit hero, bool isPlayers)
    {
        hero.State.Control = isPlayers ? UnitControl.Player : UnitControl.Talk;
        hero.State.DisableMovementInput = !isPlayers;
        hero.State.DisableSkillInput = !isPlayers;
        hero.IsActive = isPlayers;
        // On the ground the animator's speed is cleared, so that a hero who changes hands while
        // running doesn't go on running on the spot. In the air it is left alone.
        if (!hero.State.Attributes.Has(UnitAttributesUtility.InAir))
        {
            hero.Animator.MovementSpeed = 0f;
        }
    }

    /// <summary>Detaches a thrown or dying unit from its wall, which would otherwise hold it in place.</summary>
    public static void LetGoOfWall(IUnit unit) => unit.State.Attributes.TryRemove(WallAttributes);

    /// <summary>Ends a perched hero's crouch. His movement, which else would do so, stands still while he isn't played.</summary>
    public static void GetUp(IUnit hero)
    {
        hero.State.Attributes.TryRemove(UnitAttributesUtility.SittingAttributes);
        hero.Animator.SetAnimatorBool(UnitAnimatorUtility.IsOnPillarParameterHash, false);
    }

    /// <summary>Lets a hero stand at a place on the ground, even if he was flying, perched or on a wall, or has lost control.</summary>
    public static void StandAt(IUnit hero, Vector3 position, Quaternion rotation)
    {
        LetGoOfWall(hero);
        GetUp(hero);
        hero.Animator.InterruptToIdle();
        // Cleared so that the speed of a flight or throw doesn't carry him away from the place.
        hero.Body.Velocity = Vector3.Zero;
        hero.Body.Transform!.SetPositionAndRotation(position, rotation);
        // Landing is applied only to a hero who was flying. The check has to come before the
        // removal, which would leave nothing to find.
        if (HasAnyAttribute(hero, FlightAttributes))
        {
            hero.State.Attributes.TryRemove(FlightAttributes);
            hero.State.Attributes.TryApply(UnitAttributesUtility.Landing);
        }
    }

    public static void SetWalkingSurface(IUnit unit, SceneObject surface) => unit.State.WalkingSurface = surface;

    public static void ResetWalkingSurface(IUnit unit) => unit.State.WalkingSurface = null;

    public static void MadeInvulnerable(IUnit unit) => unit.State.Attributes.TryApply(UnitAttributesUtility.Invulnerable);

    public static void MadeNonInvulnerable(IUnit unit) => unit.State.Attributes.TryRemove(UnitAttributesUtility.Invulnerable);

    public static bool HasAttribute(IUnit unit, UnitAttribute attribute) => unit.State.Attributes.Has(attribute);

    public static bool HasAnyAttribute(IUnit unit, IReadOnlyList<UnitAttribute> attributes) => unit.State.Attributes.HasAny(attributes);

    public static bool IsPlayer(IUnit unit) => unit.Team == UnitType.Player;

    /// <summary>From the least threat to 1 as the attack goes on.</summary>
    public static void SetAttackThreatProgress(IUnit unit, float attackProgress) =>
        unit.State.SetThreat(MinimalThreat + (1f - MinimalThreat) * attackProgress);

    /// <summary>From the least threat at the first distance to 1 at the second.</summary>
    public static void SetDistanceThreat(IUnit unit, float distanceToTarget, Vector2 minMaxThreatDistance)
    {
        // Within the range the threat grows with the distance; outside it the value isn't held at
        // the nearer end. With 2 and 6, a distance of 4 gives progress 0.5 and threat 0.7, 1 gives
        // progress 1 and threat 1, and 8 gives progress 0 and threat 0.4.
        var progress = minMaxThreatDistance.IsBetween(distanceToTarget)
            ? Maths.InverseLerp(minMaxThreatDistance.X, minMaxThreatDistance.Y, distanceToTarget)
            : distanceToTarget < minMaxThreatDistance.Y ? 1f : 0f;
        SetAttackThreatProgress(unit, progress);
    }

    /// <summary>Plays an attack and lets the threat grow until it hits. The caller resets the threat.</summary>
    public static IEnumerator StartThreatAnimation(
        IUnit unit, AnimatorTriggerInfo attackTrigger, Func<bool>? stopThreatGeneration = null,
        float threatScale = 1f, float baseThreat = 0f)
    {
        // The part after the hit is taken off the duration, so that progress is full at the hit
        // and not at the animation's end. With 2 seconds, 0.5 of them after the hit, and a base of
        // 0.5, progress at 0.75 seconds is 0.75 and the threat 0.85.
        var afterHit = unit.Animator.GetDurationAfterHit(attackTrigger);
        var duration = unit.Animator.SetTrigger(attackTrigger);
        for (var t = 0f; t < duration;)
        {
            t += Runtime.Current.Clock.FrameTime;
            // Asked in every frame. A true answer resets the threat but doesn't end the loop, so
            // the coroutine still lasts as long as the animation, and the threat comes back if the
            // answer turns false.
            if (stopThreatGeneration?.Invoke() ?? false)
            {
                unit.State.ResetThreat();
            }
            else
            {
                SetAttackThreatProgress(unit, baseThreat + threatScale * (t / (duration - afterHit)) * (1f - baseThreat));
            }

            yield return null;
        }
    }

    /// <summary>Plays a trigger for as long as it lasts.</summary>
    public static IEnumerator StartTrigger(IUnit unit, AnimatorTriggerInfo trigger)
    {
        // The trigger is set when the coroutine is first advanced, and the duration it returns
        // becomes the wait.
        yield return Wait.Seconds(unit.Animator.SetTrigger(trigger));
    }

    /// <summary>Adds a trigger sphere that reports enters and exits.</summary>
    public static ITriggerCollisionDetector AddTriggerDetector(IUnit unit, string detectorName)
    {
        // Creates another child of the unit's body at each call, even for a name already in use,
        // so a caller should keep the result rather than ask again.
        var detector = new SceneObject(detectorName, unit.Body.Transform).Add<TriggerCollisionDetector>();
        detector.Initialize();
        return detector.SetLayer(EnvironmentDecorLayer);
    }

    /// <summary>
    /// The patterns fail for null as well as for destroyed units, which is what lets callers drop
    /// the null checks after it.
    /// </summary>
    private static bool AreThere(IUnit? unit, IUnit? target) => unit is { IsExist: true } && target is { IsExist: true };

    /// <summary>
    /// Without a transform the change is dropped silently and isn't made up for later.
    /// </summary>
    private static void SetLayer(IUnitBody body, int layer)
    {
        if (body.Transform is { } transform)
        {
            transform.Layer = layer;
        }
    }

    /// <summary>
    /// Looked up at each call and not stored, so the number comes from the runtime that is current
    /// at that moment.
    /// </summary>
    private static int Layer(string name) => Runtime.Current.Physics.Layers[name];

    private static LayerMask Layers(params ReadOnlySpan<string> names) => Runtime.Current.Physics.Layers.MaskOf(names);
}
