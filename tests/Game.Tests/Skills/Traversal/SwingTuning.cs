using System.Numerics;
using Skyline.Content.City;
using Skyline.Content.City.Planning;
using Skyline.Content.Controls;
using Skyline.Content.Heroes.Velkar;
using Skyline.Content.Movement;
using Skyline.Engine.Numerics;
using Skyline.Engine.Running;
using Skyline.Metagame.Core.Configuration.Missions;
using Skyline.Movement.Anchors;

namespace Skyline.Tests.Skills.Traversal;

public sealed class SwingTuning : GameTest
{
    [Fact]
    public void Print()
    {
        var watch = System.Diagnostics.Stopwatch.StartNew();
        var plan = CityPlanner.Make();
        CityScene.Declare(Runtime.Current, plan, new Skyline.Content.Lighting.CityPalettes().Day);
        var loading = Runtime.Current.Scenes.LoadAsync(CityScene.Name);
        while (!loading.IsCompleted)
        {
            Runtime.Current.Frame(1f / 60f);
        }

        using var log = new StreamWriter("/tmp/skills/flight.txt");
        log.WriteLine($"loaded {watch.ElapsedMilliseconds} ms");
        var lines = StreetLine.Find(plan, 5).ToList();
        log.WriteLine($"{lines.Count} lines");
        var verbose = Environment.GetEnvironmentVariable("LINE") is { } v ? int.Parse(v) : -1;
        var good = 0;
        for (var n = 0; n < lines.Count; n++)
        {
            if (verbose >= 0 && n != verbose)
            {
                continue;
            }

            var line = lines[n];
            var edge = plan.Anchors
                .Where(a => line.Locate(a) is var (along, aside) && along is > 5f and < 60f && MathF.Abs(aside) < 20f && a.Y is > 10f and < 45f)
                .OrderBy(a => line.Locate(a).Along).FirstOrDefault();
            if (edge == default)
            {
                log.WriteLine($"{n,2} no roof");
                continue;
            }

            var hero = new SkillHero(edge, new VelkarSkills().MakeDecoder(null!));
            var time = 0f;
            var touched = "";
            hero.Body.CollisionEnterInvoked += other => touched = time < 0.3f ? "" : touched == "" ? $"{other.Name}@{hero.Position:0}" : touched;
            var (least, most, top, sum, frames) = (float.MaxValue, 0f, 0f, 0f, 0);
            var lifts = new List<float>();
            var (low, wasReleased) = (0f, false);
            var swings = new List<(float Time, WebSwingHand Hand)>();

            var along = 0f;
            for (; time < 60f && touched == ""; time += 1f / 60f)
            {
                (along, var aside) = line.Locate(hero.Position);
                if (along > line.Length - 5f)
                {
                    break;
                }

                var side = new Vector2(-line.Direction.Y, line.Direction.X);
                var aim = Vector2.Normalize(line.Direction * 30f - side * aside);
                hero.Steer(aim);
                hero.Press(SkillFamilies.WebSwing);
                Game.Frame(1f / 60f);
                var speed = hero.Body.Velocity;
                if (time > 3f)
                {
                    least = MathF.Min(least, hero.Position.Y);
                    most = MathF.Max(most, hero.Position.Y);
                    top = MathF.Max(top, speed.Length());
                    sum += speed.Length();
                    frames++;
                }

                var calls = Dummy.Calls(hero.Unit.Animator);
                if (calls.Contains("WebRelease"))
                {
                    (low, wasReleased) = (hero.Position.Y, true);
                }
                else if (wasReleased && speed.Y <= 0f)
                {
                    lifts.Add(hero.Position.Y - low);
                    wasReleased = false;
                }

                var isSwinging = calls.Contains("ToggleTrigger(WebSwing)");
                if (isSwinging)
                {
                    swings.Add((time, calls.Contains("SetAnimatorInt(" + Skyline.Engine.Animation.Animator.IdOf("WebSwingId") + ", 0)") ? WebSwingHand.Right : WebSwingHand.Left));
                }

                if (hero.Doing.StartsWith("-") && time > 0.5f && touched == "")
                {
                    touched = $"ended@{hero.Position:0} {(hero.Unit.State.PrepareForWallRunning ? "wall" : "")}";
                }

                if (verbose >= 0)
                {
                    log.WriteLine($"{time:0.00} {hero.Doing,-32} pos {along,6:0.0} {aside,5:0.0} h {hero.Position.Y,5:0.0}  v {speed.Flat().Length(),5:0.0} {speed.Y,6:0.0} {(isSwinging ? $"SWING {swings[^1].Hand} to {Anchor()}" : "")}");
                }
            }

            string Anchor()
            {
                var anchor = Game.Scenes.Current.Roots.FirstOrDefault(o => o.Name == "SwingTargetObject")?.Position ?? default;
                var (a, b) = line.Locate(anchor);
                return $"{a - along:0} ahead {b:0} aside h {anchor.Y:0}";
            }

            var hands = string.Concat(swings.Select(s => s.Hand == WebSwingHand.Left ? 'L' : 'R'));
            var period = swings.Count > 1 ? (swings[^1].Time - swings[0].Time) / (swings.Count - 1) : 0f;
            var isGood = along > line.Length - 5f;
            good += isGood ? 1 : 0;
            log.WriteLine($"{n,2} {(isGood ? "ok  " : "FAIL")} {line.Sections[0].Profile.RoadWidth + 2 * line.Sections[0].Profile.PavementWidth,4:0}m len {line.Length,4:0} went {along,4:0} t {time,4:0.0} h {least,4:0.0}..{most,4:0.0} v {sum / Math.Max(frames, 1),4:0.0} top {top,4:0.0} period {period:0.00} lift {lifts.DefaultIfEmpty(0f).Average():0.0} {hands} {touched} {hero.Doing}");
            log.Flush();
            hero.Unit.Object.Destroy();
            Game.Scenes.Find<Skyline.Movement.UnitsMovementManager>()!.Object.Destroy();
            Game.Frame(1f / 60f);
        }

        log.WriteLine($"good {good} of {lines.Count}");
    }
}
