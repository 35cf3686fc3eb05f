Console.WriteLine("Skyline Squad");
