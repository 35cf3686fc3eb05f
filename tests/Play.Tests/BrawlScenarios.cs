/*
 * Plays a long fight, camera shakes, a broken crate and a fall from a wall in the running game.
 * Each test chains named steps on a scenario and hands it to Stage.Play: Do acts, Wait lets time
 * pass, Expect checks a condition, Until waits for one and Always demands it over a span. The
 * steps are lambdas that run later, so they read the game through properties and pass results on
 * in fields or captured locals. In the fights Gather comes first, because it fills _enemies.
 */
using System.Numerics;
using Skyline.Ai;
using Skyline.Combat.Damage;
using Skyline.Combat.Reactions;
using Skyline.Content.Combat;
using Skyline.Content.Combat.Breakables;
using Skyline.Engine.Animation;
using Skyline.Engine.Cameras;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Desktop;
using Skyline.Engine.Input;
using Skyline.Engine.Physics;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Features.Heroes;
using Skyline.Presentation.Cameras;
using Skyline.Presentation.Input;
using Skyline.TestSupport;
using Skyline.Ui.Framework.Windows;
using Skyline.Ui.Hud.Respawn;
using Skyline.Units;
using Skyline.Units.Attributes;
using Skyline.Units.Player;
using Skyline.Units.Props;

namespace Skyline.Play.Tests;

/// <summary>One hero and ten enemies of three kinds go through all that can happen in a fight, in the real game.</summary>
public sealed class BrawlScenarios
{
    /// <summary>
    /// Also the size of a round of reactions, so that each enemy takes at most one per round.
    /// </summary>
    private const int Enemies = 10;

    /// <summary>
    /// Dealt out in turn: the first kind gets 4 of the 10 enemies, the others 3 each.
    /// </summary>
    private static readonly string[] Kinds = ["City_Melee_GangRed", "City_Pistol_Bandit", "City_Baton_Jock"];

    private readonly GameDriver _player = new();
    private readonly UnitReactionData[] _reactions = AllReactions.Make();
    /// <summary>
    /// Types of the reactions begun since HitAll last emptied it; the handler added in Gather fills
    /// it.
    /// </summary>
    private readonly HashSet<Type> _begun = [];
    private IUnit[] _enemies = [];
    /// <summary>
    /// Set by Gather; the squad has to be back here after both heroes have died.
    /// </summary>
    private Vector3 _start;
    /// <summary>
    /// Noted while the revived hero stands, to compare with the place where Quillon takes over.
    /// </summary>
    private Vector3 _place;

    private IHeroesSquadService Squad => _player.Service<IHeroesSquadService>();

    /// <summary>
    /// Looked up afresh on each use, so it follows changes of the squad, but it throws while he is
    /// not a member.
    /// </summary>
    private IHeroSquadMember Velkar => Member("Velkar");

    private IHeroSquadMember Quillon => Member("Quillon");

    /// <summary>
    /// Null when the skin has no such value, and then equal to neither vector the steps expect:
    /// UnitZ for a battered hero, Zero for a fresh one.
    /// </summary>
    private Vector4? Wear => _player.Hero.Animator.SelectedSkin!.Values.TryGet("_MaskVariant", out var mask) ? mask : null;

    private bool IsHeroDead => _player.Hero.State.Attributes.Has(UnitAttributesUtility.Dead);

    [Fact]
    public void A_fight_goes_through_every_reaction_deaths_a_revive_and_a_change_of_hero()
    {
        var scenario = _player.Begin("A brawl").Do("ten enemies come", Gather).Wait(1).Screenshot("gathered");
        for (var first = 0; first < _reactions.Length; first += Enemies)
        {
            // Each round has its own local array for the lambdas to capture. They must not use
            // first, a single variable for the whole loop that has its final value by the time
            // they run. The step names may, as they are built at once. The last round can be
            // shorter than ten.
            var round = _reactions.Skip(first).Take(Enemies).ToArray();
            scenario
                .Do($"hit them with reactions {first} to {first + round.Length - 1}", () => HitAll(round))
                .Expect("each reaction has begun", () => Array.TrueForAll(round, reaction => _begun.Contains(reaction.ReactionType)))
                .Wait(0.4)
                .Screenshot($"reactions from {first}")
                .Until("they are over it", () => Array.TrueForAll(_enemies, static enemy => !enemy.CombatManager.ReactionManager.HasActive))
                .Wait(0.4)
                .Expect("they stand on the ground and can go on", () => Array.TrueForAll(_enemies, StandsFree));
        }

        // The order matters. Velkar's wounds and focus must outlast a swap to Quillon and back.
        // His first death ends in the popup, whose command is executed directly and revives him.
        // After the second nothing is confirmed for 3.3 s, then Retry lets Quillon take over.
        // RestoreSquadHealth has to precede key One, since the dead can't be selected. When both
        // have died with no recovery in between, the squad begins again at _start. Retry stands
        // left of && so that each poll runs it.
        Stage.Play(scenario
            .Expect("the hero who waits has gained his share of the focus", () =>
                Quillon.AttackPower.Value > 0f && Quillon.AttackPower.Value < Velkar.AttackPower.Value)
            .Do("the hero is badly hurt", () => _player.Hero.CombatManager.TakeHit(Hit(_player.Hero.Health.MaxHp * 0.7f)))
            .Wait(0.6)
            .Screenshot("battered")
            .Expect("it shows", () => Wear == Vector4.UnitZ)
            .Do("he gives way", () => Squad.TrySelectMember(Quillon.CharacterId))
            .Wait(0.3)
            .Expect("the other one is fresh", () => IsPlayedBy("Quillon") && _player.Hero.Health.Normalize == 1f && Wear == Vector4.Zero)
            .Do("he comes back", () => Squad.TrySelectMember(Velkar.CharacterId))
            .Wait(0.3)
            .Expect("he is as hurt and as focused as he left", () =>
                IsPlayedBy("Velkar") && Wear == Vector4.UnitZ && _player.Hero.State.AttackPower.Value == Velkar.AttackPower.Value)
            .Do("the squad is asked for what it can't do", CheckSquadRules)
            .Do("fell every other one and strike the rest dead", KillAll)
            .Wait(0.5)
            .Screenshot("dying")
            .Until("all are dead", () => Array.TrueForAll(_enemies, static enemy => enemy.State.Attributes.Has(UnitAttributesUtility.Dead)))
            .Until("all are gone", () => Array.TrueForAll(_enemies, static enemy => !enemy.Body.Transform!.IsActive))
            .Expect("nobody is left to fight", () => _player.Service<IActiveEnemyProvider>().AliveEnemies.Count == 0)
            .Do("the hero is felled for good", () => _player.Hero.CombatManager.TakeHit(Hit(5000f, new KnockdownReactionData())))
            .Until("he is dead, and his squad knows", () => IsHeroDead && Velkar.HealthNormalized.Value == 0f)
            .Screenshot("fallen")
            .Until("he is asked how to go on", () => !_player.Service<IInputFocus>().IsPlaying)
            .Do("watch the bulletin", () => _player.Service<IPopupProvider>().Get<RespawnViewModel>(asSingle: true).Respawn.Execute())
            .Until("he is revived", () => !IsHeroDead)
            .Wait(0.6)
            .Expect("he is on his feet with all his health", () =>
                !IsHeroDead && _player.Hero.Health.Normalize == 1f && Velkar.HealthNormalized.Value == 1f && IsUpright(_player.Hero))
            .Always("nobody takes his place", 4, () => IsPlayedBy("Velkar"))
            .Do("remember where he is", () => _place = _player.Position)
            .Do("the hero dies again", KillHero)
            .Always("he lies there for a while", 3.3, () => IsPlayedBy("Velkar") && IsHeroDead)
            .Until("Quillon takes over", () => Retry() && IsPlayedBy("Quillon"), within: 2)
            .Expect("he stands where the other fell, alive", () =>
                _player.Hero.Health.Normalize == 1f && Vector3.Distance(_player.Position.Flat(), _place.Flat()) < 0.5f)
            .Screenshot("Quillon")
            .Expect("the dead can't be called", () => Squad.TrySelectMember(Velkar.CharacterId) == SelectSquadHeroResponse.Dead)
            .Do("the squad recovers", () => Squad.RestoreSquadHealth())
            .Do("call the first hero", () => GameDriver.Press(Key.One))
            .Do("let go", () => GameDriver.Release(Key.One))
            .Expect("he plays on", () => IsPlayedBy("Velkar") && _player.Hero.CanMove)
            .Do("he dies", KillHero)
            .Until("the last hero takes over", () => Retry() && IsPlayedBy("Quillon"))
            .Do("he dies as well", KillHero)
            .Until("the squad begins anew at the start", () => Retry() && Vector3.Distance(_player.Position, _start) < 0.5f)
            .Expect("all are well", () =>
                _player.Hero.IsActive && Squad.Members.All(static member => member.HealthNormalized.Value == 1f)));
    }

    [Fact]
    public void A_heavy_hit_shakes_the_camera_more_than_a_light_one()
    {
        var light = 0f;
        // The camera has to be at 0 before the heavy blow, or the rest of the first shake would
        // count towards it. Asking for light > 0 rules out a light blow that shakes nothing.
        Stage.Play(_player.Begin("Light and heavy")
            .Do("enemies come", Gather)
            .Do("a light blow", () => Strike(ComboHits.Light(0, 1f, 0)))
            .Wait(0.02)
            .Do("remember it", () => light = Shaking())
            .Until("the camera is still", () => Shaking() == 0f, within: 1)
            .Do("a heavy blow", () => Strike(ComboHits.Final(0, 1f)))
            .Wait(0.02)
            .Expect("it is felt more", () => light > 0f && Shaking() > 2f * light));

        float Shaking() => _player.Service<ICameraManager>().PlayerCamera.Transform.Require<VirtualCamera>().Noise.Amplitude;

        void Strike(DamageObject hit) => _player.Hero.CombatManager.SendDamage(hit, _enemies);
    }

    [Fact]
    public void The_hero_breaks_a_crate()
    {
        BreakableObject crate = null!;
        // The crate is set half its size above the hero's position and 1.4 along +Z. The first
        // step assigns the captured variable the later ones read. Boards are looked for only after
        // the crate is gone, and have to vanish within 4 s.
        Stage.Play(_player.Begin("A crate")
            .Do("stand before a crate", () => crate = Runtime.Current.Scenes.Instantiate(
                new BreakableTemplates().Crate, _player.Position + new Vector3(0f, BreakableTemplates.CrateSize / 2f, 1.4f),
                Quaternion.Identity))
            .Wait(0.5)
            .Do("strike", () => Runtime.Current.Input.Set(MouseButton.Left, true))
            .Do("let go", () => Runtime.Current.Input.Set(MouseButton.Left, false))
            .Until("it breaks", () => !crate.IsAlive, within: 1)
            .Wait(0.15)
            .Screenshot("boards")
            .Expect("boards fly", () => Runtime.Current.Scenes.FindAll<PhysicsBody>().Exists(IsBoard))
            .Until("the boards are gone", () => !Runtime.Current.Scenes.FindAll<PhysicsBody>().Exists(IsBoard), within: 4));
    }

    [Fact]
    public void A_hero_who_is_felled_on_a_wall_comes_down_and_gets_up()
    {
        // Finds the middle of the lowest-Z side of a house over 40 high. Y of these vectors holds
        // the world's Z, so -UnitY points away from the house, where 12 must be free. First throws
        // if no house fits.
        var wall = GameDriver.Plan.Buildings
            .Where(static house => house.Height > 40f)
            .Select(static house => new Vector2(house.Volumes[0].Area.Center.X, house.Volumes[0].Area.MinZ))
            .First(static front => GameDriver.IsFree(front, -Vector2.UnitY, 12f));
        // He starts 2 in front of the wall, facing it, so that holding W takes him up. The blow
        // waits until he is above 5, so that he has some way to fall.
        Stage.Play(_player.Begin("Felled on a wall")
            .Do("stand before a house", () => _player.Teleport(new Vector3(wall.X, 0f, wall.Y - 2f), Vector3.UnitZ))
            .Wait(0.5)
            .Do("run", () => GameDriver.Press(Key.W))
            .Until("he is up on the wall", () => _player.State == "WallRunning" && _player.Position.Y > 5f)
            .Do("a blow fells him", () =>
            {
                // Without this W would still be held when he gets up, and he could run at the wall
                // again.
                GameDriver.Release(Key.W);
                _player.Hero.CombatManager.TakeHit(Hit(1f, new KnockdownReactionData()));
            })
            .Until("he lies below", () => _player.Hero.State.Attributes.Has(UnitAttributesUtility.Laying), within: 3)
            .Until("he is on his feet", () => _player.State == "Grounded" && StandsFree(_player.Hero), within: 3));
    }

    private static bool IsBoard(PhysicsBody body) => body.Object.Name == "Board";

    private static bool StandsFree(IUnit unit) => unit.CanMove && unit.Body.IsGrounded && IsUpright(unit);

    /// <summary>Checks the skeleton, which a clip may still hold on the ground after the rules have released the unit.</summary>
    private static bool IsUpright(IUnit unit) => unit.Animator.GetBone(HumanBone.Head)!.Position.Y - unit.Body.Position.Y > 1.25f;

    /// <summary>
    /// Without reactions the pack is empty and the hit carries damage alone.
    /// </summary>
    private static DamageObject Hit(float damage, params UnitReactionData[] reactions) => new()
    {
        Data = new DamageData { Damage = damage }, Reactions = new ReactionsDataPack { Reactions = [.. reactions] },
    };

    private IHeroSquadMember Member(string hero) => Squad.Members.First(member => member.CharacterId == new CharacterId(hero));

    private void CheckSquadRules()
    {
        // The ids are read first, because the Quillon property throws once he has been removed.
        var (velkar, quillon, stranger) = (Velkar.CharacterId, Quillon.CharacterId, new CharacterId("Gromdar"));
        Assert.Equal(SelectSquadHeroResponse.AlreadySelected, Squad.TrySelectMember(velkar));
        Assert.Equal(SelectSquadHeroResponse.MemberNotExist, Squad.TrySelectMember(stranger));
        Assert.Equal(UpdateSquadResponse.AlreadyAdded, Squad.TryAddMember(quillon));
        Assert.Equal(UpdateSquadResponse.CharacterLocked, Squad.TryAddMember(stranger));
        // Velkar can be refused as the last member only while Quillon is out. Quillon has to be
        // added back, as the rest of the scenario needs both.
        Assert.Equal(UpdateSquadResponse.Success, Squad.TryRemoveMember(quillon));
        Assert.Equal(UpdateSquadResponse.SquadCantBeEmpty, Squad.TryRemoveMember(velkar));
        Assert.Equal(UpdateSquadResponse.Success, Squad.TryAddMember(quillon));
    }

    /// <summary>
    /// The same name serves as UnitId here and as CharacterId in Member, so a hero's two ids have
    /// to match.
    /// </summary>
    private bool IsPlayedBy(string hero) => _player.Hero.IsActive && _player.Hero.Stats.Preset.Id == new UnitId(hero);

    /// <summary>Keeps confirming the respawn popup; true once a hero is under control.</summary>
    private bool Retry()
    {
        // The button is down for 6 frames and up for 6: frames 0 to 5 press, 6 to 11 release. This
        // gives repeated presses instead of one long hold, and none once the hero is alive.
        Runtime.Current.Input.Set(PadButton.South, _player.IsHeroDead && Runtime.Current.Clock.Frame / 6 % 2 == 0);
        return _player.HasControl;
    }

    private void KillHero() => _player.Hero.CombatManager.TakeHit(Hit(5000f));

    /// <summary>They stand in a bow before the hero, where the camera sees them all, and don't act by themselves.</summary>
    private void Gather()
    {
        _start = _player.Position;
        // The spread into an array runs the query at once, so each enemy is spawned a single time.
        _enemies = [.. Enumerable.Range(0, Enemies).Select(i =>
        {
            // Steps of 17 degrees, centred on the hero's view: i = 0 gives -76.5 and i = 9 gives
            // 76.5.
            var direction = Vector3.Transform(_player.Hero.Body.Forward, Maths.Euler(0f, (i - (Enemies - 1) / 2f) * 17f, 0f));
            var enemy = _player.SpawnEnemy(new UnitId(Kinds[i % Kinds.Length]), _player.Position + direction * 4.5f, -direction);
            // Subscribed before any hit, so that no reaction of a round is missed.
            enemy.CombatManager.ReactionManager.ReactionSwitchState += (reaction, _) => _begun.Add(reaction.GetType());
            return enemy;
        })];
    }

    private void HitAll(UnitReactionData[] reactions)
    {
        // Has to precede the hits, as a reaction may begin while SendDamage runs.
        _begun.Clear();
        for (var i = 0; i < reactions.Length; i++)
        {
            var hit = Hit(1f, AllReactions.InFull(reactions[i]));
            hit.TemporaryData.Inflictor = _player.Hero;
            // One target per call gives each enemy its own reaction. More reactions than enemies
            // would run past the array.
            _player.Hero.CombatManager.SendDamage(hit, [_enemies[i]]);
        }
    }

    private void KillAll()
    {
        for (var i = 0; i < Enemies; i++)
        {
            var hit = Hit(5000f);
            hit.TemporaryData.Inflictor = _player.Hero;
            // Enemies 0, 2, 4, 6 and 8 get the knockdown, the other five only the damage, so
            // deaths with and without a fall are both played.
            if (i % 2 == 0)
            {
                hit.Data.Attributes.Add(DamageAttributesUtility.KnockDown);
            }

            _player.Hero.CombatManager.SendDamage(hit, [_enemies[i]]);
        }
    }
}
